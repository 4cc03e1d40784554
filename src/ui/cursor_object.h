#pragma once

#include "player/cursor_object.h"

#pragma once

#include "player/toggle_flashlight.h"

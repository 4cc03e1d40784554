#pragma once

#include "level/dialogue_frame.h"

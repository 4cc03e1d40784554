#pragma once

#include "runtime/globals.h"

// Where the sticks of the pad in use stand, -1 to 1, for maps and scripts.
GLOBAL(double, gamepad_left_stick_axis_horizontal, 0)
GLOBAL(double, gamepad_left_stick_axis_vertical, 0)
GLOBAL(double, gamepad_right_stick_axis_horizontal, 0)
GLOBAL(double, gamepad_right_stick_axis_vertical, 0)
GLOBAL_OF_GAME(bool, ignore_gamepad, false)  // a map reads the pad itself: it does nothing else

#pragma once

#include "runtime/globals.h"

// What maps call the keys and buttons: a record for each device, from the name in lower case to the code.
Value key_codes();
GLOBAL_READ_ONLY(Value, keycodes_map, key_codes())

// Turns of the wheel, which are no buttons.
inline constexpr int wheel_down_code = -10001, wheel_up_code = -10002;

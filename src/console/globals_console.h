#pragma once

#include <string>

#include "runtime/globals.h"

GLOBAL(ListRef, console_command_list, std::make_shared<List>())  // the typed lines, oldest first
GLOBAL(bool, quick_last_command_enabled, false)  // a key or a touch runs the newest line again
GLOBAL(std::string, last_console_command, "")
GLOBAL(double, injected_prefabs_auto_x, 0)  // where the last prefab went that chose its own place
GLOBAL(double, injected_prefabs_auto_y, 0)
GLOBAL(bool, console_complex_commands_enabled, false)
GLOBAL(bool, console_complex_commands_enabled_not_manually, false)

#pragma once

#include <string>

#include "core/progress.h"

GLOBAL(ListRef, console_command_list, std::make_shared<List>())  // the typed lines, oldest first
GLOBAL(int, console_command_pos, 0)              // the one that the player has turned back to
GLOBAL(bool, quick_last_command_enabled, false)  // a key or a touch runs the newest line again
GLOBAL_SAVED(std::string, last_console_command, "")
GLOBAL(bool, last_console_command_result, false)
GLOBAL(int, console_max_arguments, 10)  // grows with the longest line
GLOBAL_OF_PROGRESS(double, injected_prefabs_auto_x, 0)  // where the last prefab went that chose its own place
GLOBAL_OF_PROGRESS(double, injected_prefabs_auto_y, 0)

// Whether commands that take arguments serve what the player types, and what maps and scripts send.
GLOBAL(bool, console_complex_commands_enabled, false)
GLOBAL_OF_GAME(bool, console_complex_commands_enabled_not_manually, false)

// Names in small letters, since typed lines have no others. Types and pictures count from 0; globals tell how they
// are really spelled.
GLOBAL(ListRef, objects_lowercase_names, std::make_shared<List>())
GLOBAL(ListRef, sprites_lowercase_names, std::make_shared<List>())
GLOBAL(Value, globals_lowercase_names, Value::record())

// For scripts and maps, once a command has filled them: all "objects", "sprites" and "sounds" by name, and a value of
// each kind.
GLOBAL(Value, indexed_assets, Value::record())
GLOBAL(Value, data_type_primitives, Value::record())

#pragma once

#include "runtime/value.h"

// The properties of a map are settings of the game: each sets the global of its name, or makes a new one that map
// entities and scripts can use. Nothing happens when `properties` is no list. Where a saved game tells the settings, only
// those are set that it lacks and that aren't in force any more.
void set_globals_using_array_of_structs(const Value& properties, bool for_saved_game = false);

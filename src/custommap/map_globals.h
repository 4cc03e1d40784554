#pragma once

#include "runtime/value.h"

// The properties of a map are settings of the game: each sets the global of its name, or makes a new one that map
// entities and scripts can use. Nothing happens when `properties` is no list.
void set_globals_using_array_of_structs(const Value& properties);

// Those of a map that is entered come in two parts, since a level begins by setting some globals itself. What a saved
// game knows has the last word.
void set_globals_before_the_level(const Value& properties, bool for_saved_game);  // things look at them as they are made
void set_globals_of_begun_level(const Value& properties);

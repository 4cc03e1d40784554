#pragma once

#include "runtime/globals.h"

inline constexpr int scenario_entries = 21;  // of each list that a scenario keeps

// What the player's choices led to.
GLOBAL_OF_GAME_NOT_SAVED(ListRef, scenario_consequence, std::make_shared<List>(scenario_entries, Value(0)))

// What maps and scenes of the story remember from one level to the next.
GLOBAL_OF_GAME(Value, storage00, 0)
GLOBAL_OF_GAME(Value, storage01, 0)
GLOBAL_OF_GAME(Value, storage02, 0)
GLOBAL_OF_GAME(Value, storage03, 0)
GLOBAL_OF_GAME(Value, storage04, 0)
GLOBAL_OF_GAME(Value, storage05, 0)
GLOBAL_OF_GAME(Value, storage06, 0)
GLOBAL_OF_GAME(Value, storage07, 0)
GLOBAL_OF_GAME(Value, storage08, 0)
GLOBAL_OF_GAME(Value, storage09, 0)
GLOBAL_OF_GAME(Value, storage10, 0)
GLOBAL_OF_GAME(Value, storage11, 0)
GLOBAL_OF_GAME(Value, storage12, 0)
GLOBAL_OF_GAME(Value, storage13, 0)
GLOBAL_OF_GAME(Value, storage14, 0)
GLOBAL_OF_GAME(Value, storage15, 0)
GLOBAL_OF_GAME(Value, storage16, 0)
GLOBAL_OF_GAME(Value, storage17, 0)
GLOBAL_OF_GAME(Value, storage18, 0)
GLOBAL_OF_GAME(Value, storage19, 0)
GLOBAL_OF_GAME(Value, storage20, 0)

#pragma once

#include "runtime/globals.h"

inline constexpr int scenario_entries = 21;  // of each list that a scenario keeps

// What the player's choices led to.
GLOBAL(ListRef, scenario_consequence, std::make_shared<List>(scenario_entries, Value(0)))

// What maps and scenes of the story remember from one level to the next.
GLOBAL(Value, storage00, 0)
GLOBAL(Value, storage01, 0)
GLOBAL(Value, storage02, 0)
GLOBAL(Value, storage03, 0)
GLOBAL(Value, storage04, 0)
GLOBAL(Value, storage05, 0)
GLOBAL(Value, storage06, 0)
GLOBAL(Value, storage07, 0)
GLOBAL(Value, storage08, 0)
GLOBAL(Value, storage09, 0)
GLOBAL(Value, storage10, 0)
GLOBAL(Value, storage11, 0)
GLOBAL(Value, storage12, 0)
GLOBAL(Value, storage13, 0)
GLOBAL(Value, storage14, 0)
GLOBAL(Value, storage15, 0)
GLOBAL(Value, storage16, 0)
GLOBAL(Value, storage17, 0)
GLOBAL(Value, storage18, 0)
GLOBAL(Value, storage19, 0)
GLOBAL(Value, storage20, 0)

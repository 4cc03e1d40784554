#pragma once

#include "runtime/globals.h"

// What the player's choices led to; 21 values.
GLOBAL(ListRef, scenario_consequence, std::make_shared<List>(21, Value(0)))

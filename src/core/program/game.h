#pragma once

#include "runtime/program.h"

// The game as the runtime starts it.
const program::Game& the_game();

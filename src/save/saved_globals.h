#pragma once

#include <string>
#include <vector>

#include "runtime/value.h"
#include "save/snapshot.h"

// The names of the globals that saves hold: their declarations say so.
const std::vector<std::string>& saved_globals();

void game_nsave_globals(Record& stat_data);

// Always reads them all. One that a file of this build lacks becomes 0, there and in the game; of another build's file
// it keeps the value that it has.
void game_nload_globals(Record& stat_data, SaveOrigin origin = SaveOrigin::this_build);

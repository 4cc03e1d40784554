#pragma once

#include "runtime/globals.h"

// How the game is played beside the campaign.
GLOBAL(bool, gamemode_arcade, false)
GLOBAL(bool, gamemode_custommap, false)
GLOBAL(bool, gamemode_randomrun, false)
GLOBAL(bool, gamemode_lanterns, false)
GLOBAL(int, gamemode_deathrun, 0)  // laps completed
GLOBAL(int, difficulty, 2)  // 0 chicken, 1 easy, 2 normal, 3 hard, 4 nightmare

#pragma once

#include "core/progress.h"

// How the game is played beside the campaign.
GLOBAL_SAVED(bool, gamemode_arcade, false)
GLOBAL_SAVED(bool, gamemode_custommap, false)
GLOBAL_SAVED(bool, gamemode_randomrun, false)
GLOBAL_SAVED(bool, gamemode_lanterns, false)
GLOBAL_OF_PROGRESS(int, gamemode_deathrun, 0)  // laps completed
GLOBAL_SAVED(int, difficulty, 2)  // 0 chicken, 1 easy, 2 normal, 3 hard, 4 nightmare

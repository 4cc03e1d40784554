#pragma once

#include "runtime/globals.h"

// What the player has done in this game; the end of the story grants achievements by it.
GLOBAL(bool, achiev_stat_Maniac, false)
GLOBAL(bool, achiev_stat_Cheated, false)
GLOBAL(bool, achiev_scripts_usage_warning, false)  // a console script ran
GLOBAL(bool, achiev_stat_Murderer, false)
GLOBAL(bool, achiev_stat_Magic, false)
GLOBAL(bool, achiev_stat_saveOnce, false)
GLOBAL(bool, achiev_stat_loadOnce, false)
GLOBAL(bool, achiev_stat_flashlightOnce, false)
GLOBAL(bool, achiev_stat_notWrenchOnce, false)
GLOBAL(bool, achiev_stat_teleportOnce, false)
GLOBAL(bool, achiev_stat_ctrlNotClassic, false)
GLOBAL(bool, achiev_stat_ctrlNotRPG, false)
GLOBAL(bool, achiev_stat_damageOnce, false)
GLOBAL(bool, achiev_stat_ace_failed, false)  // walked although the teleport was there
GLOBAL(bool, achiev_stat_ace_start, false)   // from now on walking counts
GLOBAL(double, achiev_stat_ace_timer, 0)
GLOBAL(bool, achiev_stat_noAvid, false)  // left something behind in a finished level
GLOBAL(bool, achiev_stat_ending, false)

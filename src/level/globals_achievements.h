#pragma once

#include "core/progress.h"

// What the player has done in this game; the end of the story grants achievements by it.
GLOBAL_OF_PROGRESS(bool, achiev_stat_Maniac, false)
GLOBAL_OF_PROGRESS(bool, achiev_stat_Cheated, false)
GLOBAL_OF_PROGRESS(bool, achiev_scripts_usage_warning, false)  // a console script ran
GLOBAL_OF_PROGRESS(bool, achiev_stat_Murderer, false)
GLOBAL_OF_PROGRESS(bool, achiev_stat_Magic, false)
GLOBAL_OF_PROGRESS(bool, achiev_stat_saveOnce, false)
GLOBAL_OF_PROGRESS(bool, achiev_stat_loadOnce, false)
GLOBAL_OF_PROGRESS(bool, achiev_stat_flashlightOnce, false)
GLOBAL_OF_PROGRESS(bool, achiev_stat_notWrenchOnce, false)
GLOBAL_OF_PROGRESS(bool, achiev_stat_teleportOnce, false)
GLOBAL_OF_PROGRESS(bool, achiev_stat_ctrlNotClassic, false)
GLOBAL_OF_PROGRESS(bool, achiev_stat_ctrlNotRPG, false)
GLOBAL_OF_PROGRESS(bool, achiev_stat_damageOnce, false)
GLOBAL_OF_PROGRESS(bool, achiev_stat_ace_failed, false)  // walked although the teleport was there
GLOBAL_OF_PROGRESS(bool, achiev_stat_ace_start, false)   // from now on walking counts
GLOBAL_OF_PROGRESS(double, achiev_stat_ace_timer, 0)
GLOBAL_OF_PROGRESS(bool, achiev_stat_noAvid, false)  // left something behind in a finished level
GLOBAL_OF_PROGRESS(bool, achiev_stat_ending, false)

#pragma once

#include "level/globals_gamemode.h"

// What the deathrun forbids, by the completed laps from which on it does. Its narrator announces each.
enum class LapRule {
  stay_with_lanterns = 2,   // who does badly in their levels can neither leave nor load
  one_save_a_sigil = 4,     // and no autosaves
  teleports_wear_out = 6,
  stay_to_the_end = 8,      // the same in all other levels
  death_is_for_good = 10,   // it deletes the run's saves
};

inline bool in_force(LapRule rule) { return global::gamemode_deathrun >= static_cast<int>(rule); }

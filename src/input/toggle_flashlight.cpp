/*
 * Switches the flashlight for a living, uninfected player who is allowed one, outside sequences
 * and freezes. Switching it off sets the achievement's flag too.
 */
#include "input/toggle_flashlight.h"

#include "core/globals_game.h"
#include "level/globals_achievements.h"
#include "level/globals_level.h"
#include "player/globals_player.h"

using namespace global;

void toggle_flashlight() {
  const bool alive = player_health > 0 && player_toxins > 0 && player_sanity > 0;
  if (sequence_enabled || !alive || player_infected || game_freeze || !player_allowflashlight) return;
  flashlight = !flashlight;
  achiev_stat_flashlightOnce = true;
}

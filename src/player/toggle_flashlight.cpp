#include "player/toggle_flashlight.h"

#include "core/globals_game.h"
#include "level/globals_achievements.h"
#include "level/globals_learned.h"
#include "level/globals_level.h"
#include "player/globals_player.h"
#include "player/meters.h"

using namespace global;

void toggle_flashlight() {
  if (sequence_enabled || !player_alive() || player_infected || game_freeze || !player_allowflashlight) return;
  flashlight = !flashlight;
  achiev_stat_flashlightOnce = true;
  learn_flashlight = true;  // whoever has found the key needs no hint
}

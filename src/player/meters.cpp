#include "player/meters.h"

#include <algorithm>

#include "level/controller_object.h"
#include "player/globals_inventory.h"
#include "player/globals_player.h"
#include "player/player_object.h"

double apply_buffs_and_debuffs_to_damage(double damage, Meter meter, bool prevent_death) {
  struct Row {
    double value, multiplier;
  };
  const Row rows[] = {{global::player_sanity, global::sanity_damage_multiplier},
                      {global::player_toxins, global::toxins_damage_multiplier},
                      {global::player_health, global::health_damage_multiplier}};
  const Row& row = rows[static_cast<int>(meter)];
  double result = damage * row.multiplier;
  const PlayerObject* player = first<PlayerObject>();
  const bool buffed = player && player->player_sigil_buff > 0;
  if (buffed) result /= 4;
  if (buffed || prevent_death) result = std::min(result, std::max(row.value, 1.0) - 1);
  return result;
}

void revive() {
  for (ControllerObject& level : all<ControllerObject>()) {
    level.hell_preparation = 0;
    level.timerToDeath = 100;
    level.deathAlpha = level.bloodscreen_scaleA = level.bloodscreen_scaleB = 0;
    level.deathIsPlayed = false;
  }
  for (PlayerObject& player : all<PlayerObject>()) {
    player.telefraged = player.ded = false;
    player.image_indexx = 0;
  }
}

void refresh_stats() {
  using namespace global;
  player_health = player_sanity = player_toxins = 100;
  player_maniac_score = 0;
  player_maniac_state = false;
  inventory_key_steel = inventory_key_brass = inventory_key_copper = false;
  pain_start = false;
}

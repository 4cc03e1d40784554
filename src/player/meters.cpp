#include "player/meters.h"

#include <algorithm>

#include "console/globals_cheats.h"
#include "core/read_only_constants.h"
#include "level/controller_object.h"
#include "level/globals_level.h"
#include "level/globals_stats.h"
#include "player/globals_inventory.h"
#include "player/globals_player.h"
#include "player/player_object.h"
#include "render/blood.h"
#include "render/camera_helpers.h"
#include "save/globals_save.h"
#include "world/levelflow/level_exit.h"

bool a_meter_is_empty() {
  return global::player_sanity <= 0 || global::player_toxins <= 0 || global::player_health <= 0;
}

bool player_alive() { return !a_meter_is_empty() && !global::lantern_death; }

bool player_is_spared() {
  return global::sequence_enabled || global::gui_save || global::personal_god || level_is_over();
}

bool player_can_be_hurt() { return !player_is_spared() && !global::player_teleport; }

bool hands_tremble() { return global::player_sanity < low_sanity || global::player_health < 20; }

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
  for (ControllerObject& level : all<ControllerObject>()) level.death.take_back();
  for (PlayerObject& player : all<PlayerObject>()) {
    player.telefraged = player.ded = false;
    player.image_indexx = 0;
  }
}

void refresh_stats() {
  global::player_health = global::player_sanity = global::player_toxins = 100;
  global::player_maniac_score = 0;
  global::player_maniac_state = false;
  global::inventory_key_steel = global::inventory_key_brass = global::inventory_key_copper = false;
  global::pain_start = false;
}

void player_get_monster_damage(double shake, int cinematic, bool bleed) {
  const PlayerObject* player = first<PlayerObject>();
  if (bleed && !global::cheat_godmode && player) blood_splash(*player);
  camera_damage(shake);
  global::hud_player_hurt = global::pain_start = true;
  // Whoever has lost their mind already sees why.
  if (cinematic != -1 && global::player_sanity > 0 && !global::player_infected && !global::death_cinematic_lock)
    global::death_cinematic = cinematic;
}

void update_self_defence() {
  const Record* constants = global::read_only_constants.as_record();
  const double limit = constants ? constants->get("SELF_DEFENCE_KILLS_LIMIT").number() : 0;
  global::stats_self_defence =
      global::stats_kills_total + global::stats_soulkill_total <= global::stats_soulsave_total + limit;
}

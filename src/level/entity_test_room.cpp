#include "core/achievements.h"
#include "level/globals_achievements.h"
#include "level/level_start.h"
#include "player/player_object.h"
#include "runtime/room.h"

// Where developers and map makers try things out. Nothing that was done before counts here.
ROOM_CREATION(rm_entitytest) {
  read_level_settings();
  for (PlayerObject& player : all<PlayerObject>()) player.dress();
  global::achiev_stat_Cheated = global::achiev_scripts_usage_warning = false;
  allow_achievements_again();
  create_all_basis();
}

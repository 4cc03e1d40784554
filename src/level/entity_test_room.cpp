#include "console/globals_console.h"
#include "core/globals_game.h"
#include "level/globals_achievements.h"
#include "level/globals_gamemode.h"
#include "level/level_start.h"
#include "player/player_object.h"
#include "runtime/room.h"

// Where developers and map makers try things out. Nothing that was done before counts here.
ROOM_CREATION(rm_entitytest) {
  read_level_settings();
  if (!global::gamemode_arcade) {
    for (PlayerObject& player : all<PlayerObject>()) player.e_sprite = "!Zoz";
  }
  global::achiev_stat_Cheated = global::achiev_scripts_usage_warning = false;
  if (!global::console_complex_commands_enabled) global::game_disable_achievements = false;
  create_all_basis();
}

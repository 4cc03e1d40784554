#include "core/achievements.h"
#include "core/preferences.h"
#include "level/globals_achievements.h"
#include "level/globals_gamemode.h"
#include "player/globals_inventory.h"
#include "runtime/dialog.h"
#include "runtime/room.h"

using namespace global;

namespace {

void give(Achievement achievement) {
  debug::log(achievement.name());
  grant_achievement(achievement);
}

// Whoever has reached the end of the story is rewarded for what they did without.
void reward_the_story() {
  const struct {
    Achievement achievement;
    bool earned;
  } rewards[] = {
      {"ACHIEVEMENT_PACIFIST", !achiev_stat_Murderer},
      {"ACHIEVEMENT_NOMANIAC", !achiev_stat_Maniac},
      {"ACHIEVEMENT_MAGIC", !achiev_stat_Magic},
      {"ACHIEVEMENT_ZADR", !achiev_stat_noAvid},
      {"ACHIEVEMENT_NOSAVE", !achiev_stat_saveOnce},
      {"ACHIEVEMENT_NOLOAD", !achiev_stat_loadOnce},
      {"ACHIEVEMENT_CTRLCLASSIC", !achiev_stat_ctrlNotClassic && config_controls == control_scheme::classic},
      {"ACHIEVEMENT_CTRLRPG", !achiev_stat_ctrlNotRPG && config_controls == control_scheme::rpg},
      {"ACHIEVEMENT_NODAMAGE", !achiev_stat_damageOnce},
      {"ACHIEVEMENT_TELEPORTIST", !achiev_stat_ace_failed && achiev_stat_ace_start},
      {"ACHIEVEMENT_NOFLASHLIGHT", !achiev_stat_flashlightOnce},
      {"ACHIEVEMENT_WRENCH", mod_melee_wrench && achiev_stat_Magic && !achiev_stat_notWrenchOnce},
      {"ACHIEVEMENT_NOTELEPORT", !achiev_stat_teleportOnce},
      {"ACHIEVEMENT_THEEND", true},
  };
  for (const auto& [achievement, earned] : rewards)
    if (earned) give(achievement);
}

}  // namespace

ROOM_CREATION(rm_menu_totalstats) {
  if (!achiev_stat_Cheated && !gamemode_custommap) {
    if (achiev_stat_ending) reward_the_story();
    if (gamemode_lanterns && gamemode_arcade) give("ACHIEVEMENT_LANTERNINVASION");
  }
  allow_achievements_again();
}

#include "enemies/abel_object.h"

#include "console/globals_cheats.h"
#include "core/achievements.h"
#include "core/service_statistics.h"
#include "enemies/abel_object.h"
#include "enemies/kill_awards.h"
#include "level/globals_achievements.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "player/globals_player.h"
#include "player/player_object.h"
#include "runtime/collision.h"
#include "runtime/room.h"

void AbelObject::created() {
  Super::created();
  spr = {{{"spr_AbelRStay", "spr_AbelRWalk"}, {"spr_AbelBStay", "spr_AbelBWalk"}, {"spr_AbelLStay", "spr_AbelLWalk"},
          {"spr_AbelFStay", "spr_AbelFWalk"}, {"spr_AbelDeath", "spr_AbelDeath"}, {"spr_AbelSeat", {}}}};
}

void AbelWoundedObject::created() {
  Super::created();
  spr[faces_right] = {"spr_AbelWounded_RStay", "spr_AbelWounded_RWalk"};
  spr[faces_back] = {"spr_AbelWounded_BStay", "spr_AbelWounded_BWalk"};
  spr[faces_left] = {"spr_AbelWounded_LStay", "spr_AbelWounded_LWalk"};
  spr[faces_front] = {"spr_AbelWounded_FStay", "spr_AbelWounded_FWalk"};
}

// Only a player who materialises right in him tears him apart.
void AbelObject::touch_player(Instance& other) {
  PlayerObject& player = static_cast<PlayerObject&>(other);
  if (global::player_teleport) return;
  const bool tears = player.allow_monster_telefrag || global::cheat_noclip;
  if (tears && !collision::point<PlayerObject>(x, y)) return;
  if (tears) sound::play_on(e_temp_emitter, snd_gibbed);
  meet_player(player);
}

// A paradox, but no kill of the level.
void AbelObject::award(Kill kill) {
  if (kill != Kill::telefragged) return Super::award(kill);
  global::player_maniac_score += 2;
  global::sanity_damage += 1.5;
  global::achiev_stat_Murderer = true;
  count_statistic("STAT_KILLS");
  if (!global::cheat_noclip) count_statistic("STAT_TELEFRAGS");
  if (room::name() != "rm_level_organ" || global::gamemode_arcade || global::gamemode_custommap) return;
  tell_and_grant_achievement("ACHIEVEMENT_PARADOX");
}

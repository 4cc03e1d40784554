#include "enemies/soul.h"

#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/service_statistics.h"
#include "effects/legacy_particles.h"
#include "entities/screen/thoughts.h"
#include "entities/targets.h"
#include "level/globals_gamemode.h"
#include "level/globals_learned.h"
#include "level/globals_level.h"
#include "level/globals_stats.h"
#include "level/spawn_score.h"
#include "level/use_marker.h"
#include "player/globals_player.h"
#include "player/melee_projectile_object.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "render/thunder_object.h"
#include "runtime/clock.h"
#include "runtime/collision.h"
#include "runtime/numbers.h"

namespace {

void save_soul(const Instance& owner, const std::string& target) {
  global::player_maniac_score -= 2.7;
  if (global::player_maniac_score < 1) global::player_maniac_score = 0;
  global::player_sanity += 6;
  ++global::stats_soulsave_total;
  --global::stats_unforgiven_kills;
  spawn_score(owner, 60);
  constexpr Sound thanks[] = {"snd_soul_save1", "snd_soul_save2", "snd_soul_save3"};
  sound::play(chance::choose(thanks));
  count_statistic("STAT_SOUL_SAVE");
  entity_target_activation(target);
}

void destroy_soul(const Instance& owner, const std::string& target) {
  global::player_health += 11;
  global::player_maniac_score += 2.5;
  ++global::stats_soulkill_total;
  spawn_score(owner, -25);
  global::player_sanity -=
      apply_buffs_and_debuffs_to_damage(66 + 10 * global::gamemode_deathrun, Meter::sanity, true);
  create<ThunderObject>(owner.x, owner.y, owner.depth);
  think_once(global::learn_souls, text::thought::tore_a_soul_apart);
  constexpr Sound screams[] = {"snd_soul_death1", "snd_soul_death2", "snd_soul_death3", "snd_soul_death4"};
  sound::play(chance::choose(screams));
  count_statistic("STAT_SOUL_KILL");
  entity_target_activation(target);
  global::partsystem.emit(owner.x, owner.y, pt_smoke_up, 8, color::black);
}

}  // namespace

Soul::Soul() {
  constexpr Sprite looks[] = {"spr_Soul1Idle", "spr_Soul2Idle", "spr_Soul3Idle"};
  soul_sprite = chance::choose(looks);
  soul_index = chance::whole(0, 6);
}

void Soul::leave_to(Instance& owner) { emitter_ = Emitter::make(owner.x, owner.y, 50, 150); }

void Soul::show(Instance& owner, bool& saved, const std::string& target) {
  soul_index += 0.2 * frame_units();
  if (saved) return flicker_out();
  whisper_.play(owner, emitter_, "snd_soul_whisper", 9);
  const PlayerObject* player = first<PlayerObject>();
  if (!player || collision::gap(owner, *player) >= 32) return;
  show_use_marker(owner, 5);
  if (!global::interaction || global::sequence_enabled || !player_alive() || global::player_infected) return;
  saved = true;
  save_soul(owner, target);
}

void Soul::flicker_out() {
  if (sound::playing(whisper_.playing()) && sound::gain(whisper_.playing()) > 0)
    sound::set_gain(whisper_.playing(), 0, 500);
  else
    hide();
  soul_alpha_max -= 0.02 * frame_units();
  if (soul_alpha_max <= 0)
    soul_alpha = 0;
  else if (clock_time::sixtieths() > 0)
    soul_alpha = chance::real(soul_alpha_max);
}

void Soul::hide() { whisper_.stop(); }

bool Soul::destroyed_by(WeaponProjectileObject& weapon, const Instance& owner, const std::string& target) {
  if (weapon.is<MeleeProjectileObject>() && weapon.collied) return false;
  weapon.collied = true;  // a shot still bursts, in its next frame
  destroy_soul(owner, target);
  return true;
}

void Soul::free() {
  hide();
  emitter_.free();
}

#include "enemies/monster_lantern_object.h"

#include <algorithm>
#include <vector>

#include "console/globals_cheats.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "effects/legacy_particles.h"
#include "enemies/monster_kind.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "player/globals_player.h"
#include "player/legacy_projectile_object.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "render/dev_controller_bot_object.h"
#include "render/part_scorch_emitter_object.h"
#include "render/part_scorch_object.h"
#include "runtime/collision.h"
#include "runtime/motion.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "save/globals_save.h"
#include "world/walls/legacy_exit_solid.h"
#include "world/walls/walls.h"
#include "world/ways/delta_movement_fix.h"

using namespace global;

namespace {

constexpr double pace = 0.75, beam = 64;  // pixels per unit, and pixels
constexpr double invulnerable = -666;

bool wall_shades(const Instance& a, const Instance& b) {
  return collision::line<SolidwallObject>(a.x, a.y, b.x, b.y, collision::Shape::box);
}

bool on_chicken() { return difficulty <= 0; }

// The nearness of the flashlight that makes it come; it never does on the lowest difficulty.
double lure() { return on_chicken() ? 0 : difficulty == 1 ? 25 : 96; }

}  // namespace

MonsterLanternObject::MonsterLanternObject() {
  wandering = true;
  wandering_distance = 256;
  wandering_minstop = 150;
  wandering_maxstop = 300;
}

void MonsterLanternObject::created() {
  Super::created();
  monster_hp = spawnHp = invulnerable;
  spr = monster_kinds::lantern.sprites();
  wait_timer = chance::whole(30, 120);
  cry_timer = chance::whole(0, 200);
}

void MonsterLanternObject::step() {
  walk();
  shine();
  monster_animation(true);
  cry();
  show();
}

void MonsterLanternObject::walk() {
  const OwnStep own_step(*this, foothold_);
  const double last_step = spd;
  monsterAtack = false;
  spd = 0;
  const bool is_led{wpt};  // by a scene
  if (game_freeze || (!is_led && (sequence_enabled || cheat_notarget))) return stand();
  if (!gui_save) wander(last_step > 0);
  if (!is_led && notices_player()) {
    monsterAtack = true;
    const PlayerObject& player = *first<PlayerObject>();
    xx = player.x;
    yy = player.y;
    step_toward_goal();
  } else if (distance_between(x, y, xx, yy) > last_step) {
    step_toward_goal();
    if (distance_between(x, y, xx, yy) <= spd) {
      x = xx;
      y = yy;
    }
  } else {
    stand();
  }
}

bool MonsterLanternObject::notices_player() const {
  const PlayerObject* player = first<PlayerObject>();
  return player && flashlight && collision::gap(*this, *player) < lure() && !wall_shades(*this, *player);
}

// It turns slowly, and its beam with it.
void MonsterLanternObject::step_toward_goal() {
  spd = pace * frame_units();
  motion::PotentialSettings& settings = motion::potential_settings();
  const motion::PotentialSettings usual = settings;
  settings.largest_turn = 15;
  motion::potential_step(*this, xx, yy, spd, SolidstructureObject::type());
  settings = usual;
  delta_movement_fix(*this);
  depth = -y;
}

void MonsterLanternObject::shine() {
  const double end_x = x + offset_x(beam, direction), end_y = y + offset_y(beam, direction);
  const PlayerObject* player = collision::line<PlayerObject>(x, y, end_x, end_y, collision::Shape::box);
  if (player && !game_freeze && !cheat_godmode && !player_is_spared() && !wall_shades(*this, *player))
    burn_player();

  static std::vector<Instance*> creatures;
  collision::all_on_line(x, y, end_x, end_y, EnemyBaseObject::type(), creatures);
  const auto prey = std::ranges::find_if(
      creatures, [&](const Instance* one) { return !one->is<MonsterLanternObject>() && !wall_shades(*this, *one); });
  if (prey != creatures.end()) burn(static_cast<EnemyBaseObject&>(**prey));
}

// Those who fly, who have just saved, and beginners lose their mind first.
void MonsterLanternObject::burn_player() const {
  const PlayerObject& player = *first<PlayerObject>();
  bool burns = !on_chicken() && !player_teleport && player.player_sigil_buff <= 0;
  if (!burns) {
    const double drain = (on_chicken() ? 1.625 : 13) + round_half_even(10 * gamemode_deathrun) / 8;
    const double loss = apply_buffs_and_debuffs_to_damage(drain * frame_units(), Meter::sanity);
    player_sanity = std::max(0.0, player_sanity - loss);
    burns = player_sanity <= loss;
  }
  if (!burns) return;
  if (!death_cinematic_lock) death_cinematic = 4;
  lantern_death = true;
}

void MonsterLanternObject::burn(EnemyBaseObject& prey) const {
  constexpr Sound cries[] = {"sound_FX_monsterBurnA", "sound_FX_monsterBurnB", "sound_FX_monsterBurnC"};
  for (const Sound sound : {Sound("sound_FX_monsterBurn"), chance::choose(cries)}) {
    if (prey.e_temp_emitter)
      sound::play_on(prey.e_temp_emitter, sound);
    else
      sound::play_at(prey.x, prey.y, sound, {}, {.reference = 100, .largest = 400});
  }
  legacy_add_decal("spr_decal_scorch", 0, prey.x, prey.y, 1, 1, 0);
  partsystem.emit(prey.x, prey.y, pt_smoke_up, 8, color::black);
  create<PartScorchEmitterObject>(prey.x, prey.y);
  prey.monsterAtack = true;  // a phantom goes without a sound
  prey.destroy();
}

void MonsterLanternObject::cry() {
  if (game_freeze || (cry_timer -= frame_units()) > 0) return;
  cry_timer = chance::whole(120, 200);
  sound::play_on(e_temp_emitter, "snd_monster_lantern_attack");
}

void MonsterLanternObject::show() {
  if (sprite == faces_right || sprite == faces_front) {
    eyeRX = x + (sprite == faces_right ? 6 : 0.5);
    eyeRY = y - 7;
  }
  if (sprite == faces_left || sprite == faces_front) {
    eyeLX = x - (sprite == faces_left ? 6 : 3.5);
    eyeLY = y - 7;
  }
  shadow_sprite = sprite_index = current_cell();
  shadow_frame = image_index = image_indexx;
}

void MonsterLanternObject::touch_lantern(Instance& other) {
  if (slips_past(other)) return;
  legacy_exit_solid(*this, {.body = &other});
  stop_short();
}

void MonsterLanternObject::touch_creature(Instance& other) {
  if (!other.is<MonsterLanternObject>()) burn(static_cast<EnemyBaseObject&>(other));
}

void MonsterLanternObject::touch_projectile(Instance& shot) {
  create<PartScorchObject>(shot.x, shot.y);
  shot.destroy();
}

void MonsterLanternObject::clean_up() {
  Super::clean_up();
  if (!room::ending()) partsystem.emit(x, y, pt_smoke_up, 8, color::black);
}

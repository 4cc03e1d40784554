#include "enemies/monster_phantom_object.h"

#include <cmath>

#include "console/globals_cheats.h"
#include "core/globals_game.h"
#include "effects/legacy_particles.h"
#include "enemies/monster_damage.h"
#include "level/globals_level.h"
#include "player/globals_player.h"
#include "player/hit.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "render/camera_helpers.h"
#include "runtime/draw.h"
#include "runtime/room.h"
#include "save/globals_save.h"

namespace {

constexpr double leash = 640;  // pixels from where its owner lies
constexpr Color mist = 10713449;

// It has no emitter.
void play_around(const Instance& phantom, Sound sound) {
  sound::play_at(phantom.x, phantom.y, sound, {.pitch = chance::real(0.98, 1.015)}, {.reference = 100, .largest = 400});
}

}  // namespace

void MonsterPhantomObject::alert() {
  play_around(*this, snd_alert);
  on_alert = true;
}

void MonsterPhantomObject::begin_step() {
  Super::begin_step();
  if (lost_its_owner()) destroy();
}

void MonsterPhantomObject::step() {
  monsterAtack = false;
  if (lost_its_owner() || (owner_id && distance_between(x, y, owner_x, owner_y) > leash)) return destroy();
  spd = 0;
  if (!global::gui_save && !global::game_freeze) {
    if (!global::sequence_enabled && !global::cheat_notarget && !on_alert && player_alive()) alert();
    if (on_alert) {
      const PlayerObject* player = first<PlayerObject>();
      const bool hunts = player && player_alive() && !global::cheat_notarget;
      xx = hunts ? player->x : x;
      yy = hunts ? player->y : y;
    }
    monster_move(kind.speed, nullptr);
  }
  monster_animation(true);
}

void MonsterPhantomObject::draw() {
  shadow_sprite = current_cell();
  shadow_frame = image_indexx;
  draw::sprite(shadow_sprite, shadow_frame, std::floor(x), std::floor(y), {.alpha = 0.75});
}

void MonsterPhantomObject::touch_player(Instance&) {
  constexpr double strength = 23;
  constexpr Sound cries[] = {"snd_monster_phantom_attack1", "snd_monster_phantom_attack2",
                             "snd_monster_phantom_attack3"};
  camera_damage(strength);
  if (player_can_be_hurt()) {
    global::player_sanity -= apply_buffs_and_debuffs_to_damage(monster_damage_to_deal(strength), Meter::sanity);
    global::hud_player_hurt = global::pain_start = true;
  }
  sound::play(chance::choose(cries));
  monsterAtack = true;
  destroy();
}

void MonsterPhantomObject::touch_weapon(Instance& other) {
  Hit hit(other);
  if (!hit.wounds(*this, collision::Shape::precise)) return;
  if (hit.kind == Hit::shot) sound::play(sound_of_flesh());
  if ((monster_hp -= hit.damage_to(!on_alert)) <= 0) destroy();
}

void MonsterPhantomObject::touch_monster(Instance& monster) { static_cast<EnemyObject&>(monster).stand(); }

void MonsterPhantomObject::clean_up() {
  Super::clean_up();
  if (room::ending()) return;
  if (!monsterAtack) play_around(*this, "snd_monster_phantom_death");
  global::partsystem.emit(x, y, pt_smoke_big, 5, mist);
}

#include "enemies/enemy_base_object.h"

#include <utility>

#include "console/globals_cheats.h"
#include "core/animation.h"
#include "core/audio_controller.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "effects/legacy_particles.h"
#include "enemies/monster_phantom_object.h"
#include "entities/core/tiled_parse_object.h"
#include "entities/targets.h"
#include "level/globals_gamemode.h"
#include "player/globals_player.h"
#include "player/player_object.h"
#include "runtime/collision.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "world/props/illusionary_error_object.h"
#include "world/walls/legacy_exit_solid.h"
#include "world/walls/walls.h"
#include "world/ways/dev_materials_object.h"

void EnemyBaseObject::created() {
  stand();
  monster_chase_time = chance::whole(-25, 50);
  monster_hp = spawnHp = round_half_even(monster_hp + 20.0 * global::gamemode_deathrun);
  wait_timer = chance::whole(wandering_minwait, wandering_maxwait);
  stop_timer = chance::whole(wandering_minstop, wandering_maxstop);
  shadow_sprite = sprite_index;
  shadow_frame = image_index;
  depth = -y;
  if (is<MonsterPhantomObject>()) return;
  e_temp_emitter = Emitter::make(x, y, 100, 400);
  audio_controller().add_emitter(e_temp_emitter);
}

void EnemyBaseObject::begin_step() {
  if (!std::exchange(init, true)) {
    spawnHp = monster_hp;  // maps may have changed it since
    flags_check(*this);
  }
  e_temp_emitter.move(x, y);
  if (frames_to_find_footing_ > 0) --frames_to_find_footing_;
}

void EnemyBaseObject::clean_up() {
  if (room::ending() || level_end_block) return;
  leave_drop();
  entity_target_activation(e_target);
}

void EnemyBaseObject::leave_drop() {
  if (drop.empty()) return;
  const std::string name = tiled_parse_object(drop);
  if (const ObjectType* type = ObjectType::named(name)) {
    const Instance& left = create(*type, x, y, depth);
    if (e_fx) part_item_drop(left);
    return;
  }
  create_error(*this, name, "drop");
}

void EnemyBaseObject::set_position(double to_x, double to_y) {
  x = to_x;
  y = to_y;
  legacy_exit_solid(*this);
}

bool EnemyBaseObject::wayfind(double range) {
  const int reach = whole_of(std::abs(range));
  const double from_x = x, from_y = y;
  const double to_x = x + chance::whole(-reach, reach), to_y = y + chance::whole(-reach, reach);
  if (collision::line<SolidstructureObject>(x, y, to_x, to_y, collision::Shape::box)) return false;
  set_position(to_x, to_y);
  xx = x;
  yy = y;
  set_position(from_x, from_y);
  return true;
}

void EnemyBaseObject::stand() {
  xx = x;
  yy = y;
}

bool EnemyBaseObject::wander(bool walked) {
  if (!wandering || wpt) return false;
  bool sets_out = false;
  if (wait_timer > 0) {
    if (!walked) wait_timer -= frame_units();
  } else if (wayfind(wandering_distance)) {
    wait_timer = chance::whole(wandering_minwait, wandering_maxwait);
    sets_out = true;
  }
  if (walked && (stop_timer -= frame_units()) <= 0) {
    stop_timer = chance::whole(wandering_minstop, wandering_maxstop);
    stand();
  }
  return sets_out;
}

PlayingSound EnemyBaseObject::monster_audio_play(Sound sound) {
  if (!sound) return {};
  return sound::play_on(e_temp_emitter, sound, {.pitch = chance::real(0.98, 1.015)});
}

void EnemyBaseObject::touch_floor(Instance& floor) {
  if (!e_temp_emitter || spd <= 0 || global::game_freeze || !floor.box().contains(x, y)) return;
  if (!anim_check_frame(0, image_indexx, image_lindexx) && !anim_check_frame(2, image_indexx, image_lindexx)) return;
  sound::play_on(e_temp_emitter, chance::choose(static_cast<DevMaterialsObject&>(floor).snd),
                 {.gain = walking_speed(spd) / 8, .pitch = chance::real(0.9, 1.1)});
}

void EnemyBaseObject::touch_world(Instance&) {
  if (is<MonsterPhantomObject>()) return;
  legacy_exit_solid(*this);
  stop_short();
}

void EnemyBaseObject::touch_gift(Instance& gift) {
  if (is<MonsterPhantomObject>() || wpt) return;  // whom a scene leads walks through it, as the player does
  legacy_exit_solid(*this, {.body = &gift});
  stop_short();
}

// Walls push out, and so does what it was put into; whatever else closes over it, a door or a prop, crushes it.
void EnemyBaseObject::meet_structure(Instance& structure) {
  if (structure.is<WorldObject>() || structure.is<LegacyHalfwallObject>() || frames_to_find_footing_ > 0)
    touch_world(structure);
  else
    monster_telefrag();
}

void EnemyBaseObject::meet_player(PlayerObject& player) {
  if (player.allow_monster_telefrag || global::cheat_noclip) return monster_telefrag(true);
  if (global::player_teleport) return;
  legacy_exit_solid(player);
  player.stop_short();
}

// Nobody shoves one who strikes: the other gives way.
void EnemyBaseObject::make_room(const Instance& other) {
  if (slips_past(other)) return;
  if (!monsterAtack) legacy_exit_solid(*this, {.body = &other});
  stop_short();
}

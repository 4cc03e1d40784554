#include "enemies/enemy_object.h"

#include "console/globals_cheats.h"
#include "core/globals_game.h"
#include "enemies/monster_phantom_object.h"
#include "level/globals_stats.h"
#include "player/globals_player.h"
#include "player/player_object.h"
#include "runtime/draw.h"
#include "runtime/room.h"
#include "world/walls/legacy_exit_solid.h"
#include "world/walls/legacy_halfwall_object.h"
#include "world/walls/world_object.h"

EnemyObject::EnemyObject(const MonsterKind& kind) : kind(kind) { monster_hp = spawnHp = kind.health; }

void EnemyObject::created() {
  Super::created();
  spr = kind.sprites();
  snd_alert = kind.alert;
  snd_pain = kind.pain;
  snd_death = kind.death;
  if (!is<MonsterPhantomObject>()) ++global::stats_kills_goal;
}

void EnemyObject::step() {
  hunt();
  monster_animation(!monsterAtack);
}

void EnemyObject::draw() {
  if (wpt) {
    monsterAtack = false;
    show(current_cell());
  } else {
    monster_attack();
  }
  if (global::developer) monster_target_debug();
}

void EnemyObject::show(Sprite cell) {
  shadow_sprite = cell;
  shadow_frame = image_indexx;
  draw::self_with(*this, cell, image_indexx);
}

void EnemyObject::clean_up() {
  Super::clean_up();
  if (!room::ending() && !killed_by_player && !is<MonsterPhantomObject>()) --global::stats_kills_goal;
}

void EnemyObject::touch_creature(Instance& other) {
  if (is<MonsterPhantomObject>() || other.is<MonsterPhantomObject>()) return;
  legacy_exit_solid(*this, {.body = &other});
  stand();
}

void EnemyObject::touch_weapon(Instance& weapon) { monster_hit(weapon); }

// Walls push out; whatever else closes over it, a door or a prop, crushes it.
void EnemyObject::touch_structure(Instance& structure) {
  if (is<MonsterPhantomObject>()) return;
  if (kind.unstoppable || structure.is<WorldObject>() || structure.is<LegacyHalfwallObject>())
    touch_world(structure);
  else
    monster_telefrag();
}

void EnemyObject::touch_player(Instance& other) {
  PlayerObject& player = static_cast<PlayerObject&>(other);
  if (!kind.unstoppable && (player.allow_monster_telefrag || global::cheat_noclip)) return monster_telefrag(true);
  if (global::player_teleport) return;
  if (kind.unstoppable) {
    legacy_exit_solid(*this, {.body = &player});
    stand();
  } else {
    legacy_exit_solid(player, {.body = this});
    player.xx = player.x;
    player.yy = player.y;
  }
}

void EnemyObject::touch_spawn(Instance&) {
  if (!is<MonsterPhantomObject>()) monster_telefrag();
}

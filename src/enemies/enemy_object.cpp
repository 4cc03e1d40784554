#include "enemies/enemy_object.h"

#include "core/globals_game.h"
#include "enemies/kill_awards.h"
#include "enemies/monster_phantom_object.h"
#include "level/globals_stats.h"
#include "player/globals_player.h"
#include "player/player_object.h"
#include "runtime/draw.h"
#include "runtime/room.h"

EnemyObject::EnemyObject(const MonsterKind& kind) : kind(kind) { monster_hp = spawnHp = kind.health; }

void EnemyObject::created() {
  Super::created();
  spr = kind.sprites();
  snd_alert = kind.alert;
  snd_pain = kind.pain;
  snd_death = kind.death;
  if (!is<MonsterPhantomObject>() && !is_harmless()) ++global::stats_kills_goal;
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
  if (room::ending() || is<MonsterPhantomObject>()) return;
  if (!is_harmless()) --global::stats_kills_goal;
  if (killed_by_player) ++global::stats_kills_goal;
}

void EnemyObject::touch_creature(Instance& other) {
  if (!is<MonsterPhantomObject>() && !other.is<MonsterPhantomObject>()) make_room(other);
}

void EnemyObject::touch_weapon(Instance& weapon) { monster_hit(weapon); }

void EnemyObject::touch_structure(Instance& structure) {
  if (is<MonsterPhantomObject>()) return;
  if (kind.unstoppable)
    touch_world(structure);
  else
    meet_structure(structure);
}

void EnemyObject::touch_player(Instance& other) {
  if (!kind.unstoppable)
    meet_player(static_cast<PlayerObject&>(other));
  else if (!global::player_teleport)
    touch_world(other);
}

void EnemyObject::award(Kill kill) {
  killed_by_player = static_cast<int>(kill) + 1;
  Super::award(kill);
}

void EnemyObject::touch_spawn(Instance&) {
  if (is<MonsterPhantomObject>())
    destroy();  // it leaves no remains
  else
    monster_telefrag();
}

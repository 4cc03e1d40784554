#include "player/shaft_object.h"

#include <cmath>

#include "core/achievements.h"
#include "core/animation.h"
#include "core/globals_game.h"
#include "enemies/enemy_object.h"
#include "enemies/kill_awards.h"
#include "enemies/monster_phantom_object.h"
#include "enemies/monster_snowman_object.h"
#include "enemies/monster_spawn_claudia_object.h"
#include "enemies/remains.h"
#include "level/globals_achievements.h"
#include "level/globals_level.h"
#include "level/globals_stats.h"
#include "level/spawn_score.h"
#include "player/globals_player.h"
#include "player/player_object.h"
#include "player/weapon_obstacles.h"
#include "render/thunder_bolt.h"
#include "render/thunder_object.h"
#include "runtime/collision.h"
#include "runtime/pointer.h"
#include "runtime/sprites.h"
#include "world/walls/walls.h"

ShaftObject::ShaftObject() {
  spd = 8;
  image_speed = 0;
  obstacles = weapon_obstacles();
  if (!global::rune_quad) return;
  dmg *= 4;
  rad *= 2;
  col = color::red;
}

void ShaftObject::created() {
  Super::created();
  image_blend = col;
  sound::play("sound_playerShaftStart");
}

void ShaftObject::input() {
  if (mouse::pressed(mouse::middle)) manual_burst();
}

void ShaftObject::step() {
  Super::step();
  anim_loop(*this, 1, sprites::frames(sprite_index));
  depth = -y - 16;
}

void ShaftObject::collide() {
  collied = true;
  destroy();
}

void ShaftObject::manual_burst() {
  if (!global::game_freeze && !global::sequence_enabled && !manual_burst_immune) destroy();
}

bool ShaftObject::reaches(const Instance& creature) const {
  return collision::gap(*this, creature) < rad &&
         !collision::line<SolidwallObject>(creature.x, creature.y, previous_x, previous_y, collision::Shape::box);
}

// Lightning strikes from where it last had room, lest that is inside a wall.
void ShaftObject::destroyed() {
  const bool quad = dmg > 325;
  sound::play("sound_playerShaftStrike");
  if (quad) {
    sound::stop("snd_item_quad_hit");
    sound::play("snd_item_quad_hit");
    create<ThunderRedObject>(x, y);
  } else {
    create<ThunderObject>(x, y);
  }
  switch_on(Box{previous_x - 240, previous_y - 240, previous_x + 288, previous_y + 288});

  const auto strike = [&](const Instance& creature) {
    const Surface::Target sky(thunder_surface());
    thunder_start(previous_x, previous_y, creature.x, creature.y, color::white, quad ? color::orange : color::aqua,
                  quad ? color::red : color::blue, 16, 32);
  };
  int kills = 0;
  for (EnemyObject& monster : all<EnemyObject>()) {
    if (!reaches(monster)) continue;
    strike(monster);
    if (monster.monster_hp > dmg) {
      monster.monster_hp -= dmg;
      monster.monster_alert();
    } else if (monster.is<MonsterPhantomObject>()) {
      monster.destroy();
    } else {
      tear_apart(monster);
      ++kills;
    }
  }
  for (MonsterSpawnClaudiaObject& spawn : all<MonsterSpawnClaudiaObject>()) {
    if (!reaches(spawn)) continue;
    strike(spawn);
    spawn.kill();
  }
  for (MonsterSnowmanObject& snowman : all<MonsterSnowmanObject>()) {
    if (!reaches(snowman)) continue;
    strike(snowman);
    snowman.explode();
  }
  if (kills > 9)
    tell_and_grant_achievement("ACHIEVEMENT_REAPER");
  else if (kills > 4)
    tell_and_grant_achievement("ACHIEVEMENT_BUTCHER");
  award_carnage(kills, "STAT_KILLS_SHAFT");
}

void ShaftObject::tear_apart(EnemyObject& monster) {
  monster.killed_by_player = 2;
  monster.wrenchTerm = false;
  sound::play_on(monster.e_temp_emitter, "snd_violence_gibbed");
  throw_gibs(monster, 15);
  constexpr int corpses = 4, gibbed = 1;
  leave_corpse(monster, monster.spr[corpses][gibbed]);
  spawn_score(monster, 45);
  monster.destroy();
}

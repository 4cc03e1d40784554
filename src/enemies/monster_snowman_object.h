#pragma once

#include <string>

#include "level/placement_flags.h"
#include "player/weapon_projectile_object.h"
#include "runtime/instances.h"
#include "runtime/sound.h"

// A snowman. It only moves while nobody looks. The first deadly hit takes its head, the next one bursts it.
class MonsterSnowmanObject : public Instance {
  OBJECT(MonsterSnowmanObject, "obj_monster_snowman", Instance)
  VARIABLE(std::string, e_name, "")
  VARIABLE(std::string, e_tag, "")
  PLACEMENT_FLAGS
  VARIABLE(double, monster_hp, 10)
  VARIABLE(double, spawnHp, 10)
  VARIABLE(bool, init, false)
  VARIABLE(bool, ded, false)  // headless
  VARIABLE(bool, on_alert, false)
  VARIABLE(double, attackTimer, 0)  // units near the player since its last blow

  // What shadows are made of.
  Sprite shadow_sprite;
  double shadow_frame = 0;
  bool shadow_bottom = true;

  Emitter e_temp_emitter;

  MonsterSnowmanObject() { image_speed = 0; }

  void explode();  // it bursts

  void created() override;
  void begin_step() override;
  void step() override;
  void draw() override;

  COLLISION("obj_weapon_projectile", touch_weapon);
  COLLISION("obj_part_explo_piece", touch_explosion);
  COLLISION("obj_monster_spawn_claudia", touch_spawn);
  COLLISION("obj_world", touch_world);
  COLLISION("obj_event_gift", touch_gift);

 private:
  void creep();
  void strike();
  void lose_head(double direction);
};

#pragma once

#include "core/cursor_name.h"
#include "enemies/enemy_object.h"

// A monster that is not quite there: walls don't stop it, it vanishes with its touch, and dies without a trace.
class MonsterPhantomObject : public EnemyObject {
  OBJECT(MonsterPhantomObject, "obj_monster_phantom", EnemyObject)
  CURSOR_NAME(21)
  VARIABLE(InstanceRef, owner_id, {})  // the lost one that made it
  VARIABLE(double, owner_x, 0)
  VARIABLE(double, owner_y, 0)

  MonsterPhantomObject() : Super(monster_kinds::phantom) {}

  void alert();  // it goes after the player

  void begin_step() override;
  void step() override;
  void draw() override;
  void clean_up() override;

  COLLISION("obj_Player", touch_player);
  COLLISION("obj_weapon_projectile", touch_weapon);
  COLLISION("obj_enemy", touch_monster);

 private:
  bool lost_its_owner() const { return owner_id != InstanceRef() && !owner_id; }
};

#pragma once

#include "enemies/enemy_object.h"

// A monster that is not quite there: walls don't stop it, and it dies without a trace.
class MonsterPhantomObject : public EnemyObject {
  OBJECT(MonsterPhantomObject, "obj_monster_phantom", EnemyObject)
  VARIABLE(InstanceRef, owner_id, {})  // the lost one that made it
  VARIABLE_NOT_SAVED(double, owner_x, 0)
  VARIABLE_NOT_SAVED(double, owner_y, 0)

  MonsterPhantomObject() : Super(monster_kinds::phantom) {}

  void step() override {}
  void draw() override { Instance::draw(); }
  void alert() {}  // it goes after the player
};

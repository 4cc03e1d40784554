#pragma once

#include "enemies/enemy_object.h"

// A monster that is not quite there.
class MonsterPhantomObject : public EnemyObject {
  OBJECT(MonsterPhantomObject, "obj_monster_phantom", EnemyObject)
  VARIABLE(InstanceRef, owner_id, {})  // who made it
};

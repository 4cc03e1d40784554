#pragma once

#include "enemies/enemy_object.h"

// Slow, strong, and hard to kill.
class MonsterImpendentObject : public EnemyObject {
  OBJECT(MonsterImpendentObject, "obj_monster_impendent", EnemyObject)
  MonsterImpendentObject() : Super(monster_kinds::impendent) {}
};

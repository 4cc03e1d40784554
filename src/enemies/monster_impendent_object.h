#pragma once

#include "core/cursor_name.h"
#include "enemies/enemy_object.h"

// Slow, strong, and hard to kill.
class MonsterImpendentObject : public EnemyObject {
  OBJECT(MonsterImpendentObject, "obj_monster_impendent", EnemyObject)
  CURSOR_NAME(17)
  MonsterImpendentObject() : Super(monster_kinds::impendent) {}
};

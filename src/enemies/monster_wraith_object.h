#pragma once

#include "core/cursor_name.h"
#include "enemies/enemy_object.h"

// Its touch freezes.
class MonsterWraithObject : public EnemyObject {
  OBJECT(MonsterWraithObject, "obj_monster_wraith", EnemyObject)
  CURSOR_NAME(63)
  MonsterWraithObject() : Super(monster_kinds::wraith) {}
};

#pragma once

#include "enemies/enemy_object.h"

// Its touch freezes.
class MonsterWraithObject : public EnemyObject {
  OBJECT(MonsterWraithObject, "obj_monster_wraith", EnemyObject)
  MonsterWraithObject() : Super(monster_kinds::wraith) {}
};

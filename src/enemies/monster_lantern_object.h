#pragma once

#include "enemies/enemy_base_object.h"

// The one that comes with the lantern. Nothing stops it.
class MonsterLanternObject : public EnemyBaseObject {
  OBJECT(MonsterLanternObject, "obj_monster_lantern", EnemyBaseObject)
};

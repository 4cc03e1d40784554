#pragma once

#include "enemies/enemy_base_object.h"

// A monster that can be killed.
class EnemyObject : public EnemyBaseObject {
  OBJECT(EnemyObject, "obj_enemy", EnemyBaseObject)

  void monster_alert() {}  // it knows of the player now
};

#pragma once

#include "enemies/enemy_object.h"

// A monster that flies.
class EnemyFlyingObject : public EnemyObject {
  OBJECT(EnemyFlyingObject, "obj_enemy_flying", EnemyObject)
  using EnemyObject::EnemyObject;
  EnemyFlyingObject() = default;
};

#pragma once

#include "enemies/enemy_projectile_object.h"

// A flying wraith's spike of ice. It wounds and freezes.
class WraithPikeObject : public EnemyProjectileObject {
  OBJECT(WraithPikeObject, "obj_wraithPike", EnemyProjectileObject)
};

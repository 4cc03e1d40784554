#pragma once

#include "enemies/enemy_projectile_object.h"

// The nightmarish's spike on a chain.
class NightmarishPikeObject : public EnemyProjectileObject {
  OBJECT(NightmarishPikeObject, "obj_NightmarishPike", EnemyProjectileObject)
};

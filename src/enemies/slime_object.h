#pragma once

#include "enemies/enemy_projectile_object.h"

// A monster's spit.
class SlimeObject : public EnemyProjectileObject {
  OBJECT(SlimeObject, "obj_Slime", EnemyProjectileObject)
};

#pragma once

#include "player/ranged_projectile_object.h"

// The player's fireball.
class FireballObject : public RangedProjectileObject {
  OBJECT(FireballObject, "obj_fireball", RangedProjectileObject)
};

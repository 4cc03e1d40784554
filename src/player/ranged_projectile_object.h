#pragma once

#include "player/weapon_projectile_object.h"

// A shot that bursts on its first hit.
class RangedProjectileObject : public WeaponProjectileObject {
  OBJECT(RangedProjectileObject, "obj_ranged_projectile", WeaponProjectileObject)

  virtual void manual_burst() {}
};

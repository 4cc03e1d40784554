#pragma once

#include "player/legacy_projectile_object.h"

// A shot or blow of the player's weapons.
class WeaponProjectileObject : public LegacyProjectileObject {
  OBJECT(WeaponProjectileObject, "obj_weapon_projectile", LegacyProjectileObject)
  VARIABLE(double, dmg, 0)
};

#pragma once

#include "player/legacy_projectile_object.h"

// A shot or blow of the player's weapons.
class WeaponProjectileObject : public LegacyProjectileObject {
  OBJECT(WeaponProjectileObject, "obj_weapon_projectile", LegacyProjectileObject)
  VARIABLE(double, dmg, 0)

  WeaponProjectileObject();

  virtual void apply_modifier() {}  // what it leaves behind when it bursts
};

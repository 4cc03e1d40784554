#pragma once

#include "player/weapon_projectile_object.h"

// A blow that stays on its owner.
class MeleeProjectileObject : public WeaponProjectileObject {
  OBJECT(MeleeProjectileObject, "obj_melee_projectile", WeaponProjectileObject)
};

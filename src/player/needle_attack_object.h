#pragma once

#include "player/melee_projectile_object.h"

// A thrust of the needles.
class NeedleAttackObject : public MeleeProjectileObject {
  OBJECT(NeedleAttackObject, "obj_needle_attack", MeleeProjectileObject)
};

#pragma once

#include "player/melee_projectile_object.h"

// A swing of the wrench.
class WrenchAttackObject : public MeleeProjectileObject {
  OBJECT(WrenchAttackObject, "obj_wrench_attack", MeleeProjectileObject)
};

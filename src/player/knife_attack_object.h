#pragma once

#include "player/melee_projectile_object.h"

// A stab of the knife.
class KnifeAttackObject : public MeleeProjectileObject {
  OBJECT(KnifeAttackObject, "obj_knife_attack", MeleeProjectileObject)

  KnifeAttackObject() {
    sound_hit.fill("sound_playerKnifeStab");
    sound_wall = "sound_FX_knifeHitWall";
  }
};

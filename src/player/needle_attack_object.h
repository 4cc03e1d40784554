#pragma once

#include "player/melee_projectile_object.h"

// A thrust of the needles: sudden, but it reaches its target late.
class NeedleAttackObject : public MeleeProjectileObject {
  OBJECT(NeedleAttackObject, "obj_needle_attack", MeleeProjectileObject)

  NeedleAttackObject() {
    sound_hit = {"sound_playerNeedleStab1", "sound_playerNeedleStab2", "sound_playerNeedleStab3",
                 "sound_playerNeedleStab4"};
    sound_wall = "sound_FX_needleHitWall";
    hit_frame = 4;
  }
};

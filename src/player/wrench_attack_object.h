#pragma once

#include "player/melee_projectile_object.h"

// A swing of the wrench.
class WrenchAttackObject : public MeleeProjectileObject {
  OBJECT(WrenchAttackObject, "obj_wrench_attack", MeleeProjectileObject)

  WrenchAttackObject() {
    // The first sound is meant to be heard twice as often.
    sound_hit = {"snd_violence_hit1", "snd_violence_hit2", "snd_violence_hit3", "snd_violence_hit1"};
    sound_wall = "sound_FX_wrenchHitWall";
  }
};

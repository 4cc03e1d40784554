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

// A swing of the wrench.
class WrenchAttackObject : public MeleeProjectileObject {
  OBJECT(WrenchAttackObject, "obj_wrench_attack", MeleeProjectileObject)

  WrenchAttackObject() {
    // The first sound is meant to be heard twice as often.
    sound_hit = {"snd_violence_hit1", "snd_violence_hit2", "snd_violence_hit3", "snd_violence_hit1"};
    sound_wall = "sound_FX_wrenchHitWall";
  }
};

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

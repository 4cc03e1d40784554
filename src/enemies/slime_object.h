#pragma once

#include "core/kinds.h"
#include "enemies/enemy_projectile_object.h"

// A monster's spit. It infects.
class SlimeObject : public EnemyProjectileObject {
  OBJECT(SlimeObject, "obj_Slime", EnemyProjectileObject)
  SlimeObject() { spd = 4.5; }

  void step() override;
  void collide() override;
};

// That of the nightmare and the nightmarish.
KIND(SlimeNightmareObject, "obj_SlimeNightmare", SlimeObject)

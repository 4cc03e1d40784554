#pragma once

#include "enemies/enemy_projectile_object.h"

// A monster's spit. It infects.
class SlimeObject : public EnemyProjectileObject {
  OBJECT(SlimeObject, "obj_Slime", EnemyProjectileObject)
  SlimeObject() { spd = 4.5; }

  void step() override;
  void collide() override;
};

#pragma once

#include "enemies/enemy_projectile_object.h"

// A flying wraith's spike of ice. It wounds and freezes; a shot breaks it.
class WraithPikeObject : public EnemyProjectileObject {
  OBJECT(WraithPikeObject, "obj_wraithPike", EnemyProjectileObject)
  WraithPikeObject() { spd = 6.5; }

  void step() override;
  void collide() override;

  COLLISION("obj_weapon_projectile", touch_weapon);
};

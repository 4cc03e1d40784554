#pragma once

#include "level/globals_level.h"
#include "player/weapon_projectile_object.h"

// A shot that bursts on its first hit.
class RangedProjectileObject : public WeaponProjectileObject {
  OBJECT(RangedProjectileObject, "obj_ranged_projectile", WeaponProjectileObject)
  VARIABLE(int, col, 0xffffff)  // of its light
  VARIABLE(bool, manual_burst_immune, false)

  const bool quad = global::rune_quad;  // made with four times the damage

  RangedProjectileObject() { image_speed = 0; }

  void input() override;
  void step() override;
  void outside_room() override { destroy(); }

  void collide() override;
  virtual void manual_burst();  // the player lets it burst
};

#pragma once

#include "player/ranged_projectile_object.h"

// The player's fireball. Its modifiers split it as it bursts.
class FireballObject : public RangedProjectileObject {
  OBJECT(FireballObject, "obj_fireball", RangedProjectileObject)
  VARIABLE(bool, modifiedSplash, false)  // into two
  VARIABLE(bool, modifiedExplo, false)   // into a ring of eight

  FireballObject();

  void created() override;
  void step() override;
  void apply_modifier() override;

  COLLISION("obj_solidwall", touch_wall);
};

#pragma once

#include "enemies/enemy_projectile_object.h"

// The nightmarish's spike on a chain. It bounces three times, as long as the chain holds.
class NightmarishPikeObject : public EnemyProjectileObject {
  OBJECT(NightmarishPikeObject, "obj_NightmarishPike", EnemyProjectileObject)
  VARIABLE(int, times_bounced, 0)
  VARIABLE(InstanceRef, owner, InstanceRef())  // who holds the chain
  VARIABLE_NOT_SAVED(InstanceRef, ricochet_source, InstanceRef())  // what it bounces off

  NightmarishPikeObject() { spd = 6.5; }

  void collide() override;  // `collied` tells that the chain is broken
};

#pragma once

#include "enemies/enemy_projectile_object.h"

// The nightmarish's hook: it drags the player back to its thrower.
class NightmarishHookObject : public EnemyProjectileObject {
  OBJECT(NightmarishHookObject, "obj_NightmarishHook", EnemyProjectileObject)
  VARIABLE(InstanceRef, owner, InstanceRef())
  VARIABLE(bool, got_player, false)

  NightmarishHookObject() { spd = 12; }

  void collide() override;  // it returns; `collied` tells that
  void hit();  // and rings
};

#pragma once

#include "enemies/enemy_projectile_object.h"

// The nightmarish's hook: it drags the player back to its thrower.
class NightmarishHookObject : public EnemyProjectileObject {
  OBJECT(NightmarishHookObject, "obj_NightmarishHook", EnemyProjectileObject)
};

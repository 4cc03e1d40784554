#pragma once

#include "enemies/enemy_projectile_object.h"

// The nightmarish's hook: it drags the player back to its thrower.
class NightmarishHookObject : public EnemyProjectileObject {
  OBJECT(NightmarishHookObject, "obj_NightmarishHook", EnemyProjectileObject)
  VARIABLE(InstanceRef, owner, InstanceRef())
  VARIABLE(bool, got_player, false)

  NightmarishHookObject() { spd = 12; }

  void step() override;
  void draw() override;
  void outside_room() override;

  void collide() override;  // it returns; `collied` tells that
  void hit();               // it rings

  COLLISION("obj_Player", touch_player);
  COLLISION("obj_wrench_attack", touch_wrench);

 private:
  void catch_player();
};

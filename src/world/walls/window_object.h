#pragma once

#include "runtime/instances.h"

// A pane in a wall. Whatever hits it breaks it, once.
class WindowObject : public Instance {
  OBJECT(WindowObject, "obj_window", Instance)
  VARIABLE(bool, destroyed, false)

  WindowObject() { image_speed = 0; }

  void destroy();

  void created() override { depth = 0; }
  void step() override;

  COLLISION("obj_part_explo_piece", touch_explosion);
  COLLISION("obj_weapon_projectile", touch_shot);
  COLLISION("obj_enemyProjectile", touch_spit);
  COLLISION("obj_teleball", touch_teleball);
};

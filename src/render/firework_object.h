#pragma once

#include "runtime/instances.h"

// A flash of fireworks.
class FireworkObject : public Instance {
  OBJECT(FireworkObject, "obj_firework", Instance)
  VARIABLE(double, image_indexx, 0)
  VARIABLE(int, firework_color, 0)
};

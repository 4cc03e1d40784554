#pragma once

#include "core/of_the_moment.h"
#include "runtime/instances.h"

// A burst of fireworks, a third of a second long. The level draws it over its dark.
class FireworkObject : public Instance {
  OBJECT(FireworkObject, "obj_firework", Instance)
  OF_THE_MOMENT
  VARIABLE(double, image_indexx, 0)       // age in units, and frame
  VARIABLE(double, firework_alpha, 0.5)   // how bright it lights the ground
  VARIABLE(int, firework_color, 0)

  void created() override;
  void step() override;
  void draw() override {}
};

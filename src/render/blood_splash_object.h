#pragma once

#include "core/of_the_moment.h"
#include "runtime/instances.h"

// A drop of blood. It flies along its direction, slows down, and stays on the floor.
class BloodSplashObject : public Instance {
  OBJECT(BloodSplashObject, "obj_blood_splash", Instance)
  OF_THE_MOMENT
  VARIABLE(double, spd, 0)  // pixels per unit

  BloodSplashObject() { image_speed = 0; }

  void created() override;
  void step() override;
  void destroyed() override;

  COLLISION("obj_solidwall", touch_wall);
};

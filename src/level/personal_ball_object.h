#pragma once

#include "runtime/instances.h"

// A memory that flies to the heart of the personal hell.
class PersonalBallObject : public Instance {
  OBJECT(PersonalBallObject, "obj_personal_ball", Instance)
  VARIABLE(double, spd, 3)  // pixels in a unit of time

  PersonalBallObject() { image_speed = 0.25; }
  void step() override;
  void destroyed() override;
};

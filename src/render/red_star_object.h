#pragma once

#include "core/game_time.h"
#include "core/of_the_moment.h"
#include "runtime/instances.h"

// A star that drifts through the credits, which draw it.
class RedStarObject : public Instance {
  OBJECT(RedStarObject, "obj_red_star", Instance)
  OF_THE_MOMENT
  VARIABLE(double, timer, 0)

  void created() override { speed = 2; }
  void step() override {
    timer += frame_units();
    if (timer > 200) destroy();
  }
  void draw() override {}
};

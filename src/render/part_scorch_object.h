#pragma once

#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/of_the_moment.h"
#include "runtime/clock.h"
#include "runtime/instances.h"
#include "runtime/numbers.h"

// A small flame that rises from what was burnt.
class PartScorchObject : public Instance {
  OBJECT(PartScorchObject, "obj_part_scorch", Instance)
  OF_THE_MOMENT
  VARIABLE_NOT_SAVED(double, timer, 0)

  void created() override {
    depth = -500;
    speed = chance::real(0.3, 0.45);
    direction = 90 + chance::real(-45, 45);
    image_angle = chance::whole(0, 360);
    image_xscale = chance::real(0.2, 0.35);
    image_yscale = chance::real(0.2, 0.35);
  }

  void step() override {
    if (global::game_freeze) return;
    depth = -y - 500;
    for (int turns = clock_time::sixtieths(); turns > 0; --turns) {
      speed = chance::real(0.15, 0.225);
      direction += chance::whole(-6, 6);
      image_angle += chance::whole(-10, 10);
    }
    timer += frame_units();
    if (timer >= 30) destroy();
  }
};

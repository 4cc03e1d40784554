#pragma once

#include <cmath>
#include <numbers>

#include "core/game_time.h"
#include "runtime/draw.h"
#include "runtime/instances.h"

// A steam engine: two wheels, and far to their right a piston that a rod joins to them.
class Piston04Object : public Instance {
  OBJECT(Piston04Object, "obj_piston_04", Instance)

  void step() override {
    constexpr double turn = 2 * std::numbers::pi;
    phase_ = std::fmod(phase_ + 0.1 * world_units(), turn);
  }
  void draw() override {
    constexpr double stroke = 40, rod = 232, piston = 272;
    const double wheel_angle = phase_ * 180 / std::numbers::pi, pushed = stroke * std::sin(phase_);
    draw::sprite("spr_piston_04", 0, x, y, {.angle = wheel_angle});
    draw::sprite("spr_piston_01", 0, x + rod + pushed, y, {.angle = stroke * std::cos(phase_) / 6});
    draw::sprite("spr_piston_02", 0, x + piston + pushed, y);
    draw::sprite("spr_piston_03", 0, x, y, {.angle = wheel_angle});
  }

 private:
  double phase_ = 0;  // radians
};

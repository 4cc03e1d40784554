#pragma once

#include "core/position.h"
#include "runtime/numbers.h"

// How much of a light is seen in a frame.
class Flicker {
 public:
  void set_flicker(double lowest, double highest) {
    low_ = clamped(lowest, 0, 1);
    high_ = clamped(highest, low_, 1);
    is_active_ = true;
  }
  void reset_flicker() { is_active_ = false; }
  double now() const { return is_active_ ? chance::real(low_, high_) : 1; }

 private:
  bool is_active_ = false;
  double low_ = 1, high_ = 1;
};

// Whatever shines from a place.
class Shining : public Position, public Flicker {
 public:
  Shining(double x, double y) : Position{x, y} {}
  void enable() { enabled = true; }
  void disable() { enabled = false; }
  void set_position(double new_x, double new_y) { static_cast<Position&>(*this) = {new_x, new_y}; }

  bool enabled = true;
};

#pragma once

#include <algorithm>

#include "runtime/clock.h"

// A countdown in sixtieths of a second (see time_units.h). A new one counts as finished.
class Timer {
 public:
  explicit Timer(double duration = 0) : duration(duration) {}

  void start_timer() { timer = duration; }
  void start_timer(double new_duration) { timer = duration = new_duration; }
  void stop_timer() { timer = 0; }
  bool is_finished() const { return timer == 0; }
  bool update() { return update(clock_time::frame_seconds() * 60); }  // true once it is finished
  bool update(double step) {
    timer = std::max(0.0, timer - step);
    return is_finished();
  }

  double duration;
  double timer = 0;  // what is left
};

#pragma once

#include "core/timer.h"
#include "runtime/surface.h"

// Grain over the finished picture: lit places carry it, dark ones stay dark.
class FilmGrain {
 public:
  FilmGrain(bool colored, double opacity) : colored(colored), opacity(opacity) {}
  void update(double step);
  void draw_gui();
  void clear() { noise_surface_.free(); }

  bool colored;
  double opacity;

 private:
  Surface noise_surface_;
  Timer noise_update_timer_{2};
};

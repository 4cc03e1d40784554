#include "render/view_square.h"

#include <cmath>

#include "render/camera_helpers.h"
#include "runtime/room.h"

double in_steps(double size) {
  constexpr double step = 64;
  return std::ceil(size / step) * step;
}

const Surface& ViewSquare::prepare() {
  const double diagonal = camera_get_diagonal(), side = in_steps(diagonal);
  // The view's diagonal lies in the middle, but for whole pixels: light stays on its fraction of a pixel.
  const double beside = std::floor((side - diagonal) / 2);
  corner_ = {std::floor(view::x) - (diagonal - view::width) / 2 - beside,
             std::floor(view::y) - (diagonal - view::height) / 2 - beside};
  if (!surface_.exists() || surface_.width() != side) surface_ = Surface(side, side);
  return surface_;
}

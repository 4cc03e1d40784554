#include "newcore/render/view_square.h"

#include <cmath>

#include "render/camera_helpers.h"
#include "runtime/room.h"

const Surface& ViewSquare::prepare() {
  const double diagonal = camera_get_diagonal();
  corner_ = {std::floor(view::x) - (diagonal - view::width) / 2, std::floor(view::y) - (diagonal - view::height) / 2};
  if (!surface_.exists() || diagonal != diagonal_) surface_ = Surface(diagonal, diagonal);
  diagonal_ = diagonal;
  return surface_;
}

#pragma once

#include <algorithm>

#include "runtime/instances.h"
#include "runtime/sprites.h"

// Feet are compared with feet: whoever stands further down is drawn over who stands further up. A figure stands 16 pixels
// below its place, and most things on their own, so at equal places those are further back by as much. What hangs higher
// or lies on furniture goes with what is under it. A thing may be further back still, or before all others.
inline double standing_depth(const Instance& thing, double offset = 0) {
  constexpr double feet_of_figures = 16;
  const double below = sprites::height(thing.sprite_index) - sprites::origin_y(thing.sprite_index);
  const double usual = feet_of_figures - std::clamp(below, 0.0, feet_of_figures);
  return -thing.y + (offset < 0 ? offset : std::max(offset, usual));
}

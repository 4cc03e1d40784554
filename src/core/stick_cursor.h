#pragma once

#include "core/game_time.h"
#include "core/position.h"

class Instance;

// How a pad's right stick leads the cursor of either core: it pushes it over the view, or holds it beside somebody.
template <class Cursor>
void lead_by_stick(Cursor& cursor, double across, double down, bool beside, const Instance* whom) {
  constexpr double pixels_a_unit = 5, reach = 2.5;
  if (beside) return cursor.bend(reach * across, reach * down, whom);
  const double step = pixels_a_unit * frame_units();
  cursor.move(step * across, step * down);
}

// Nearer to a point beside the centre: 64 pixels away for a vector of length 1.
inline Position bent(Position cursor, double across, double down, Position centre) {
  constexpr double radius = 64, share_of_the_way = 0.1;
  ease(cursor.x, centre.x + radius * across, share_of_the_way);
  ease(cursor.y, centre.y + radius * down, share_of_the_way);
  return cursor;
}

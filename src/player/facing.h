#pragma once

#include <algorithm>
#include <cmath>

// How characters are seen: 0 from the right, 1 from behind, 2 from the left, 3 from the front.
inline int facing_of(double direction) {
  return ((static_cast<int>(std::floor((direction + 46) / 90)) % 4) + 4) % 4;
}

// Maps may write any number into the field that tables are read by.
inline int known_facing(int facing) { return std::clamp(facing, 0, 3); }

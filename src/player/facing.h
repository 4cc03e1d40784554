#pragma once

#include <algorithm>
#include <cmath>

#include "runtime/numbers.h"

// How characters are seen: the rows of their pictures.
enum Facing : int { faces_right, faces_back, faces_left, faces_front };

inline int facing_of(double direction) { return (whole_of(std::floor((direction + 46) / 90)) % 4 + 4) % 4; }

// Maps may write any number into the field that tables are read by.
inline int known_facing(int facing) { return std::clamp(facing, 0, 3); }

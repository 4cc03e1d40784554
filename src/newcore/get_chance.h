#pragma once

#include "runtime/numbers.h"

// Whether something happens that does so in that many of a hundred cases.
inline bool get_chance(double percentage) {
  return percentage >= 100 || (percentage > 0 && chance::real(100) < percentage);
}

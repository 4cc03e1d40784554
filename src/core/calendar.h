#pragma once

#include "runtime/clock.h"

// Days on which the game looks and sounds different.

// 21 December to 11 January.
inline bool is_christmas() {
  const clock_time::Date today = clock_time::local();
  return (today.month == 12 && today.day >= 21) || (today.month == 1 && today.day <= 11);
}

// 25 October and 26 August.
inline bool is_anniversary() {
  const clock_time::Date today = clock_time::local();
  return (today.month == 10 && today.day == 25) || (today.month == 8 && today.day == 26);
}

#pragma once

#include "core/time_units.h"
#include "runtime/clock.h"

// Of this frame, as the new core counts: 1 at 60 frames a second.
inline double new_core_step() { return seconds(clock_time::frame_seconds()); }

#pragma once

#include "runtime/globals.h"

// The frame's time step in units of a thirtieth of a second: 0.5 at 60 frames a second. All motion, animation and
// timers of the legacy core are scaled by it.
GLOBAL(double, delta_speed, 0.5)
// Frames that still count as 0.5, however long they take: three after a room's start and an autosave.
GLOBAL(int, delta_speed_fixed_for_next_frames, 0)
// Counts 299 to 0 again and again; those who act every 300 frames do it when it is below 1.
GLOBAL(int, timer_debug_300_steps, 0)

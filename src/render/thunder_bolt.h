#pragma once

#include "runtime/surface.h"

// This frame's lightning, in the room's coordinates. Strikes are drawn into it at any time of the frame; the level
// shows it over its dark and empties it.
const Surface& thunder_surface();

// Draws a jagged bolt with a glow at each of its corners, which lie `step` apart and wander by up to half of `jitter`
// to either side. Each call draws another one.
void thunder_start(double from_x, double from_y, double to_x, double to_y, Color color_a, Color color_b,
                   Color glow_color, double step, double jitter);

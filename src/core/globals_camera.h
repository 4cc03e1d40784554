#pragma once

#include "core/progress.h"

// The visible part of the room, as of the end of the last frame. Maps and the console write its size.
GLOBAL_OF_PROGRESS(double, camera_x, 0)
GLOBAL_OF_PROGRESS(double, camera_y, 0)
GLOBAL_OF_PROGRESS(double, camera_w, 320)
GLOBAL_OF_PROGRESS(double, camera_h, 240)
GLOBAL_OF_PROGRESS(double, camera_w_hard_zoom, 1)  // multiply the size
GLOBAL_OF_PROGRESS(double, camera_h_hard_zoom, 1)
GLOBAL_OF_PROGRESS(double, camera_angle, 0)  // degrees
GLOBAL_OF_PROGRESS(double, camera_shake, 0)  // degrees of a blow's roll
GLOBAL(int, camera_shake_direction, 0)  // its side: 1, -1, or 0 for none

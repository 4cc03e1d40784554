#pragma once

#include "runtime/instance.h"

// Animations that an object drives by hand. Their counters are real numbers whose whole part is the frame.
//
// Speeds are frames per unit of the legacy time step: 0.5 shows 15 frames a second. They stand still with the world.

// True in the step in which the frame is entered, for cues that sound once. Objects that count in `image_indexx` keep
// what it was at the last test in `image_lindexx`, 666 at first, so that the first frame counts as entered too.
bool anim_check_frame(int frame, double current, double previous);
int anim_get_frame(double current, double previous);  // the frame just entered, or -1

void anim_loop(Instance& self, double speed, double end, double restart = 0);  // moves `image_index`
void anim_loop_custom(double& counter, double speed, double end, double restart = 0);
void anim_start(Instance& self, double speed, int frames);  // plays once and holds the last frame

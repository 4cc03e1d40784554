#pragma once
#include "kit/canvas.h"

// The heroine on the ground, for the screen after her death
enum class Fate { wounds, toxins, fear };

// The ground under the middle of her body lies at (x, y); she is some 90 pixels long.
void draw_fallen(kit::Canvas& canvas, double x, double y, Fate fate);

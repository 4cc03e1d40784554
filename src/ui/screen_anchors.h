#pragma once

#include "runtime/color.h"

// Bars over the margins beside or above the GUI area.
void window_draw_borders(Color color = color::black);

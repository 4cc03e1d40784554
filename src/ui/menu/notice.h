#pragma once

#include <string>

#include "runtime/color.h"

// A line over a page, centred on its height. A strip lies between it and the picture behind, a pale one under blue.
void draw_notice(double x, double y, const std::string& text, Color color, double alpha = 1);

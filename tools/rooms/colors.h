#pragma once

#include <string>

// The number by which the game knows a colour: of the lights that the levels share, "orange", or of "#ff8040". Numbers
// stay as they are.
std::string color_number(const std::string& color);

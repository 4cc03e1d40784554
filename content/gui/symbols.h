#pragma once
#include "kit/canvas.h"

#include <string>
#include <vector>

// The white symbols of the touch buttons, 32 by 32 with the symbol in the middle 20 by 20.
kit::Canvas symbol(const std::string& name);
const std::vector<std::string>& symbol_names();

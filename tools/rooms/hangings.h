#pragma once

#include <string>
#include <vector>

#include "plan.h"

// Lamps, pictures and windows that hang where there is no wall, and torches that nobody reaches to light them. None in a
// room that people could live in.
std::vector<std::string> badly_hung(const Plan& plan, const Manifest& manifest);

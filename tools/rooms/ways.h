#pragma once

#include <string>
#include <vector>

#include "plan.h"

// What a level holds and nobody gets to, on foot and with the keys found on the way. None in a level that can be won.
std::vector<std::string> out_of_reach(const Plan& plan, const Manifest& manifest);

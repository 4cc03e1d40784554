#pragma once

#include <string>
#include <vector>

#include "plan.h"

// What a level holds and nobody gets to, on foot and with the keys found on the way. None in a level that can be won.
std::vector<std::string> out_of_reach(const Plan& plan, const Manifest& manifest);
// By cell: the metal of the last locked door on the way there (locks.h), 0 where there is none.
std::vector<int> last_doors(const Plan& plan, const Manifest& manifest);

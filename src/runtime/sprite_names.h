#pragma once

#include <string>
#include <vector>

namespace sprites {
std::vector<std::string> names();  // of all that the game ships
}

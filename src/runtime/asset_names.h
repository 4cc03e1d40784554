#pragma once

#include <string>
#include <vector>

// Of all that the game ships.
namespace sprites {
std::vector<std::string> names();
}
namespace sound {
std::vector<std::string> names();
}

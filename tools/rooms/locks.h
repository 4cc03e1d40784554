#pragma once

#include <string>

#include "plan.h"

// Doors and their keys count alike: 0 is none, then come steel, brass, copper, and keys of any other colour.
constexpr bool is_metal(int lock) { return lock >= 1 && lock <= 3; }
int key_number(const std::string& metal);  // throws where there is no such key
int lock_of(const Thing& door);
int key_in(const Thing& thing);  // a key on the ground, or one that somebody drops

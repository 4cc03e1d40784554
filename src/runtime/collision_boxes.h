#pragma once

#include <vector>

#include "runtime/collision.h"

namespace collision {

// All whose boxes overlap the area, the newest first; `hits` is emptied first.
void all_in(const Box& area, const ObjectType& what, std::vector<Instance*>& hits, const Instance* without = nullptr);

}  // namespace collision

#pragma once

#include <vector>

#include "map_json.h"
#include "plan.h"

// What a container brings: a map of its own, in which everything hangs from its origin. A saved game knows map entities
// and creatures, but no furniture, so furniture becomes entities that look like it and stand in the way like it.
Json prefab_of(const std::vector<Thing>& things, const Plan& plan, const Manifest& manifest);

#pragma once

#include <vector>

#include "map_json.h"
#include "plan.h"

// What a container brings: a map of its own, in which everything hangs from its origin.
Json prefab_of(const std::vector<Thing>& things, const Plan& plan, const Manifest& manifest);

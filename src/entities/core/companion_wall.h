#pragma once

#include "runtime/instances.h"

// The invisible wall that a solid entity or prop keeps under itself: 1 stops walkers, 2 stops sight and shots as well,
// anything else removes it. Called in every frame, so that it follows its owner, who also removes it as it goes. A wall
// stays of the kind that it was made as.
void entity_solid_init(Instance& owner, int e_solid_type, double e_depth, InstanceRef& e_temp_solid);

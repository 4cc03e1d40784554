#pragma once

#include <string>
#include <vector>

#include "entities/entity_object.h"

// Ways lead from point to point: a waypoint names the next, any other entity ends the way.

// The point of that name; of several the oldest.
EntityObject* point_named(const std::string& name);

// Null where the way ends.
EntityObject* next_point(const Instance& point);

// All points from this one on. A way that leads back into itself ends at the first that comes twice.
std::vector<EntityObject*> way_from(EntityObject* point);

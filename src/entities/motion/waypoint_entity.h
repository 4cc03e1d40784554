#pragma once

#include "entities/entity_object.h"

// A named place on a way; whoever walks the way goes on to the next.
class WaypointEntity : public EntityObject {
  OBJECT(WaypointEntity, "ent_waypoint", EntityObject)
  VARIABLE(std::string, e_next, "")  // "" ends the way
};

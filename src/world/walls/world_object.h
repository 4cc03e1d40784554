#pragma once

#include "world/walls/solidstructure_object.h"

// The level's own walls, as against the furniture that also blocks the way. Whatever is thrown bounces off them.
class WorldObject : public SolidstructureObject {
  OBJECT(WorldObject, "obj_world", SolidstructureObject)
};

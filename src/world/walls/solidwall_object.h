#pragma once

#include "world/walls/world_object.h"

// Stops walkers, sight, shots and teleports.
class SolidwallObject : public WorldObject {
  OBJECT(SolidwallObject, "obj_solidwall", WorldObject)
};

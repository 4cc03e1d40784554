#pragma once

#include "world/solidstructure_object.h"

// Stops walkers, sight, shots and teleports.
class SolidwallObject : public SolidstructureObject {
  OBJECT(SolidwallObject, "obj_solidwall", SolidstructureObject)
};

#pragma once

#include "world/walls/solidstructure_object.h"

// Stops walkers, but neither sight nor shots.
class LegacyHalfwallObject : public SolidstructureObject {
  OBJECT(LegacyHalfwallObject, "obj_legacy_halfwall", SolidstructureObject)
  LegacyHalfwallObject() { visible = false; }
};

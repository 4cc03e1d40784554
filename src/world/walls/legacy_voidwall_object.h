#pragma once

#include "world/walls/solidstructure_object.h"

// Closes off the void beyond a level.
class LegacyVoidwallObject : public SolidstructureObject {
  OBJECT(LegacyVoidwallObject, "obj_legacy_voidwall", SolidstructureObject)
  LegacyVoidwallObject() { visible = false; }
};

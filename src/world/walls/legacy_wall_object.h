#pragma once

#include "world/walls/solidwall_object.h"

// A wall as level makers place it; seen in developer mode only.
class LegacyWallObject : public SolidwallObject {
  OBJECT(LegacyWallObject, "obj_legacy_wall", SolidwallObject)
  LegacyWallObject() { visible = false; }
};

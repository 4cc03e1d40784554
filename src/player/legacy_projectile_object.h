#pragma once

#include "runtime/instances.h"

// Whatever flies in small steps until it meets something.
class LegacyProjectileObject : public Instance {
  OBJECT(LegacyProjectileObject, "obj_legacy_projectile", Instance)
  VARIABLE(double, spd, 0)  // pixels per time unit
  VARIABLE(bool, collied, false)  // it has hit
};

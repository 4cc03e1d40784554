#pragma once

#include "player/legacy_projectile_object.h"

// A shot that calls down lightning.
class ShaftObject : public LegacyProjectileObject {
  OBJECT(ShaftObject, "obj_shaft", LegacyProjectileObject)

  void manual_burst() {}
};

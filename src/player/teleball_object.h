#pragma once

#include "player/legacy_projectile_object.h"

// The ball that the player teleports to.
class TeleballObject : public LegacyProjectileObject {
  OBJECT(TeleballObject, "obj_teleball", LegacyProjectileObject)

  void manual_burst() {}
};

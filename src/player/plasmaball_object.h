#pragma once

#include "player/ranged_projectile_object.h"

// A bolt of the player's plasma stream.
class PlasmaballObject : public RangedProjectileObject {
  OBJECT(PlasmaballObject, "obj_plasmaball", RangedProjectileObject)
};

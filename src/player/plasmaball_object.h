#pragma once

#include "player/ranged_projectile_object.h"

// A bolt of the player's plasma stream.
class PlasmaballObject : public RangedProjectileObject {
  OBJECT(PlasmaballObject, "obj_plasmaball", RangedProjectileObject)
  VARIABLE(bool, modified, false)  // it bounces off walls
  VARIABLE(int, plasma_bounce_times, 0)

  PlasmaballObject();

  void created() override;
  void step() override;
  void manual_burst() override;

  COLLISION("obj_solidwall", touch_wall);
};

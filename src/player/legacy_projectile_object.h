#pragma once

#include "core/of_the_moment.h"
#include "player/stepped_flight.h"
#include "runtime/instances.h"

// Whatever flies in small steps until it meets one of its obstacles. What it meets decides what happens then, by
// calling collide(); whoever takes the hit tests `collied` first, so that one shot hits once.
class LegacyProjectileObject : public Instance {
  OBJECT(LegacyProjectileObject, "obj_legacy_projectile", Instance)
  OF_THE_MOMENT
  VARIABLE(double, spd, 0)        // pixels per unit
  VARIABLE(bool, collied, false)  // it has hit

  Obstacles obstacles;
  double previous_x = 0, previous_y = 0;  // where it last touched none of them

  void created() override;
  void step() override;

  // It was stopped.
  virtual void collide() { collied = true; }

  // Turns away from what it touches, back where there was room.
  void ricochet(const Instance& other);
};

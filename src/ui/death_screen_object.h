#pragma once

#include "runtime/instances.h"

// What follows a death.
class DeathScreenObject : public Instance {
  OBJECT(DeathScreenObject, "obj_death_screen", Instance)
  VARIABLE(bool, deathAnimationIsPlaying, true)
};

#pragma once

#include <string>

#include "core/of_the_moment.h"
#include "entities/targets.h"
#include "render/explosion.h"
#include "runtime/instances.h"

// An explosion that maps place: it goes off at once.
class ExplosionObject : public Instance {
  OBJECT(ExplosionObject, "obj_explosion", Instance)
  OF_THE_MOMENT
  VARIABLE(double, explosion_power, 1)
  VARIABLE(std::string, e_target, "")  // activated by it

  void end_step() override {
    part_explosion(*this, {.power = explosion_power, .staged = true});
    destroy();
  }
  void destroyed() override { entity_target_activation(e_target); }
};

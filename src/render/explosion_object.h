#pragma once

#include <string>

#include "runtime/instances.h"

// An explosion that maps place: it goes off at once.
class ExplosionObject : public Instance {
  OBJECT(ExplosionObject, "obj_explosion", Instance)
  VARIABLE(double, explosion_power, 1)
  VARIABLE(std::string, e_target, "")  // activated by it
};

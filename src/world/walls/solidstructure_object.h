#pragma once

#include "runtime/instances.h"

// Walls and whatever else blocks the way.
class SolidstructureObject : public Instance {
  OBJECT(SolidstructureObject, "obj_solidstructure", Instance)
};

#pragma once

#include "runtime/instances.h"

// A door as level makers place it; it turns into a door entity as the level begins.
class DoorsObject : public Instance {
  OBJECT(DoorsObject, "obj_doors", Instance)
};

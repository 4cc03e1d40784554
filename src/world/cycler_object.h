#pragma once

#include "runtime/instances.h"

// Solid decor.
class CyclerObject : public Instance {
  OBJECT(CyclerObject, "obj_cycler", Instance)
};

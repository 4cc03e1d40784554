#pragma once

#include "runtime/instances.h"

// A turning gear of the machines.
class GearObject : public Instance {
  OBJECT(GearObject, "obj_gear", Instance)
};

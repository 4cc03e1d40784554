#pragma once

#include "runtime/instances.h"

// The hole that ends an arcade level.
class ArcadeVoidObject : public Instance {
  OBJECT(ArcadeVoidObject, "obj_arcadeVoid", Instance)
  VARIABLE(double, void_rotation, 0)  // degrees
};

#pragma once

#include "runtime/instances.h"

// A stroke of lightning.
class ThunderObject : public Instance {
  OBJECT(ThunderObject, "obj_thunder", Instance)
  VARIABLE(ListRef, col, std::make_shared<List>(3, Value(0xffffff)))  // two of the bolt, one of its glow
};

#pragma once

#include "runtime/instances.h"

// A soul that has left its body, to be saved or destroyed.
class SoulObject : public Instance {
  OBJECT(SoulObject, "obj_soul", Instance)
};

#pragma once

#include "level/placement_flags.h"
#include "runtime/instances.h"

// The hole that ends an arcade level.
class ArcadeVoidObject : public Instance {
  OBJECT(ArcadeVoidObject, "obj_arcadeVoid", Instance)
  VARIABLE(double, void_rotation, 0)  // degrees
  PLACEMENT_FLAGS

  ArcadeVoidObject() { f_gamemode_story = false; }
  void begin_step() override { flags_check(*this); }
};

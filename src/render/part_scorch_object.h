#pragma once

#include "runtime/instances.h"

// A small flame that rises from what was burnt.
class PartScorchObject : public Instance {
  OBJECT(PartScorchObject, "obj_part_scorch", Instance)
  VARIABLE_NOT_SAVED(double, timer, 0)

  void created() override;
  void step() override;
};

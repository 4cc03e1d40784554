#pragma once

#include "core/of_the_moment.h"
#include "runtime/instances.h"

// A small flame that rises from what was burnt.
class PartScorchObject : public Instance {
  OBJECT(PartScorchObject, "obj_part_scorch", Instance)
  OF_THE_MOMENT
  VARIABLE_NOT_SAVED(double, timer, 0)

  void created() override;
  void step() override;
};

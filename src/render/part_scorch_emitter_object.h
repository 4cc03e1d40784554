#pragma once

#include "core/of_the_moment.h"
#include "runtime/instances.h"

// Lets such flames rise for half a second.
class PartScorchEmitterObject : public Instance {
  OBJECT(PartScorchEmitterObject, "obj_part_scorch_emitter", Instance)
  OF_THE_MOMENT
  VARIABLE_NOT_SAVED(double, timer, 0)

  void created() override { depth = -500; }
  void step() override;
};

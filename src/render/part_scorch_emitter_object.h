#pragma once

#include "runtime/instances.h"

// Lets such flames rise for half a second.
class PartScorchEmitterObject : public Instance {
  OBJECT(PartScorchEmitterObject, "obj_part_scorch_emitter", Instance)
  VARIABLE_NOT_SAVED(double, timer, 0)

  void created() override { depth = -500; }
  void step() override;
};

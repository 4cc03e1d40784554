#pragma once

#include "runtime/instances.h"
#include "world/standing_depth.h"

// Decor that nobody bumps into.
class IllusionaryObject : public Instance {
  OBJECT(IllusionaryObject, "obj_illusionary", Instance)
  VARIABLE(double, depth_offset, 0)  // above 0: behind what stands at its own height

  IllusionaryObject() { image_speed = 0; }

  void created() override { depth = standing_depth(*this, depth_offset); }
};

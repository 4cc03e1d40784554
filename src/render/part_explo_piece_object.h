#pragma once

#include "core/of_the_moment.h"
#include "runtime/instances.h"

// A burning piece of what blew up. It breaks lamps, windows and whatever else it hits.
class PartExploPieceObject : public Instance {
  OBJECT(PartExploPieceObject, "obj_part_explo_piece", Instance)
  OF_THE_MOMENT
  VARIABLE_NOT_SAVED(double, speed_multiplier, 1)

  void created() override;
  void step() override;
};

#pragma once

#include "runtime/instances.h"

// Shows the figures of a finished level and leads to the next.
class LevelEndObject : public Instance {
  OBJECT(LevelEndObject, "obj_level_end", Instance)

  void skip() {}  // jumps to the figures, then on to the next level
};

#pragma once

#include "runtime/instances.h"

// The figures of a whole run.
class TotalstatsObject : public Instance {
  OBJECT(TotalstatsObject, "obj_totalstats", Instance)

  void skip() {}
};

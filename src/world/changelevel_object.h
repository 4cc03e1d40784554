#pragma once

#include <string>

#include "runtime/instances.h"

// The way out of a level.
class ChangelevelObject : public Instance {
  OBJECT(ChangelevelObject, "obj_changelevel", Instance)
  VARIABLE(std::string, next_level, "")  // the room that it leads to
};

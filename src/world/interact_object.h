#pragma once

#include "runtime/instances.h"

// Props that react to what happens near them.
class InteractObject : public Instance {
  OBJECT(InteractObject, "obj_interact", Instance)
};

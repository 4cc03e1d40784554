#pragma once

#include "world/cycler_object.h"

// Props that react to what happens near them.
class InteractObject : public CyclerObject {
  OBJECT(InteractObject, "obj_interact", CyclerObject)
};

#pragma once

#include "world/interact_object.h"

// Props that the player can use.
class InteractUsableObject : public InteractObject {
  OBJECT(InteractUsableObject, "obj_interact_usable", InteractObject)
};

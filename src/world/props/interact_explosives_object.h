#pragma once

#include "world/props/interact_object.h"

// A barrel that a hit blows up.
class InteractExplosivesObject : public InteractObject {
  OBJECT(InteractExplosivesObject, "obj_interact_explosives", InteractObject)
  VARIABLE(bool, blown, false)
};

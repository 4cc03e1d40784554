#pragma once

#include "world/illusionary_object.h"

// The cube that leads out of a level.
class IllusionaryDevilboxObject : public IllusionaryObject {
  OBJECT(IllusionaryDevilboxObject, "obj_illusionary_devilbox", IllusionaryObject)
  VARIABLE(bool, used, false)
};

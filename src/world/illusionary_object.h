#pragma once

#include "runtime/instances.h"

// Decor that nobody bumps into.
class IllusionaryObject : public Instance {
  OBJECT(IllusionaryObject, "obj_illusionary", Instance)

  IllusionaryObject() { image_speed = 0; }
};

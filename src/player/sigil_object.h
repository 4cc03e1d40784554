#pragma once

#include "level/placement_flags.h"
#include "runtime/instances.h"

// A sigil on the floor: here the player can save.
class SigilObject : public Instance {
  OBJECT(SigilObject, "obj_sigil", Instance)
  PLACEMENT_FLAGS
};

#pragma once

#include "core/kinds.h"

// Stops whoever walks, looks or shoots, up to its height. Invisible: the tiles of the room show it.
class WallObject : public Instance {
  OBJECT(WallObject, "obj_wall", Instance)
  WallObject() {
    visible = false;
    solid = true;
    height = 64;
  }
};

// Nobody walks over it; looks and shots pass above.
KIND(WallLowObject, "obj_wall_low", WallObject, height = 1)

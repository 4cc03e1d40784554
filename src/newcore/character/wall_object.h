#pragma once

#include "runtime/instances.h"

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
class WallLowObject : public WallObject {
  OBJECT(WallLowObject, "obj_wall_low", WallObject)
  WallLowObject() { height = 1; }
};

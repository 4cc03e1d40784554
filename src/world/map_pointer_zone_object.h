#pragma once

#include "runtime/instances.h"

// Ties a part of the level to its place on the paper map.
class MapPointerZoneObject : public Instance {
  OBJECT(MapPointerZoneObject, "obj_map_pointer_zone", Instance)
  VARIABLE(double, x1, 0)  // on the paper map
  VARIABLE(double, y1, 0)
  VARIABLE(double, x2, 320)
  VARIABLE(double, y2, 240)
  VARIABLE(bool, collied, false)  // the player is in it
};

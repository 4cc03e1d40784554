#pragma once

#include "runtime/instances.h"

// Ties a part of the level to its place on the paper map, which shows the player only where such a zone is.
class MapPointerZoneObject : public Instance {
  OBJECT(MapPointerZoneObject, "obj_map_pointer_zone", Instance)
  VARIABLE(double, x1, 0)  // on the paper map
  VARIABLE(double, y1, 0)
  VARIABLE(double, x2, 320)
  VARIABLE(double, y2, 240)
  VARIABLE(bool, collied, false)  // the player is in it

  void created() override;
  void begin_step() override { collied = false; }
  void draw() override;  // for developers

  COLLISION("obj_Player", touch_player);
};

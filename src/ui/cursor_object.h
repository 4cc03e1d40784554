#pragma once

#include "runtime/instances.h"

// Where the player aims and looks.
class CursorObject : public Instance {
  OBJECT(CursorObject, "obj_Cursor", Instance)
  VARIABLE(double, image_indexx, 0)
  VARIABLE(double, movement_index, 0)  // frame of the mark where it walks to

  void move(double, double) {}
  void reset_view_position() {}
};

#pragma once

#include "level/one_of_a_kind.h"
#include "runtime/instances.h"

// Where the player aims and looks.
class CursorObject : public Instance {
  OBJECT(CursorObject, "obj_Cursor", Instance)
  VARIABLE(double, image_indexx, 0)
  VARIABLE(double, movement_index, 0)  // frame of the mark where it walks to

  double previous_x = 0, previous_y = 0;  // the view's corner when it last moved

  void move(double, double) {}
  void reset_view_position() {}

  void created() override { leaves_as_second(*this); }
};

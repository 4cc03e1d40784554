#pragma once

#include "runtime/instances.h"

// The palette in which the colours of one's own character are chosen.
class ColorPickerObject : public Instance {
  OBJECT(ColorPickerObject, "obj_color_picker", Instance)

  void move(double, double) {}  // its mark, in pixels
};

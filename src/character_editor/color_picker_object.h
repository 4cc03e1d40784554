#pragma once

#include "runtime/color.h"
#include "runtime/instances.h"
#include "runtime/surface.h"

// The field on which the colours of one's own character are chosen: what lies under its mark counts.
class ColorPickerObject : public Instance {
  OBJECT(ColorPickerObject, "obj_color_picker", Instance)
  static constexpr int size = 128;
  VARIABLE(double, position_x, size / 2)  // of the mark, from the field's corner
  VARIABLE(double, position_y, size / 2)
  VARIABLE(int, rgb_current_pixel, color::black)  // as last drawn

  void move(double dx, double dy);  // the mark, in pixels a unit

  void step() override;
  void draw() override;

 private:
  void mark(double x, double y) const;

  Surface color_surface_;
};

#pragma once

#include "core/position.h"

// The arrow over menus, while the mouse is in hand. Few things there take a click: one anywhere else leaves a note that
// says what does, and it rises and fades.
class MousePointer {
 public:
  void draw();

 private:
  void draw_note();

  Position note_;
  double note_alpha_ = 0;
};

#pragma once

#include "core/position.h"

// The arrow over menus, while the mouse is in hand. Few things there take a click: elsewhere the arrow is faint, and a
// click leaves a note that says what to use instead, which rises and fades.
class MousePointer {
 public:
  void draw();

 private:
  void draw_note();

  Position note_;
  double note_alpha_ = 0;
};

#pragma once

// The touch controls on the screen.
class LegacyTouchController {
 public:
  void update() {}
  void draw_gui() {}
  void reset_cursor() {}
  bool get_movement_pressed() const { return false; }  // a finger holds the stick that walks
};

#pragma once

// The touch controls on the screen.
class LegacyTouchController {
 public:
  void update() {}
  void draw_gui() {}
  void reset_cursor() {}
};

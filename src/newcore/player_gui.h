#pragma once

// What covers the screen when a character is hurt.
class PlayerGUI {
 public:
  void update(double) {}
  void draw_gui() {}
  void clear() {}
};

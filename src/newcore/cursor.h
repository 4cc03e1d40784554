#pragma once

// The point that the player aims at.
class Cursor {
 public:
  void update(double) {}
  void draw_gui() {}
};

#pragma once

// The end credits, rolling over red stars.
class Credits {
 public:
  double depth = 0;  // of the stars
  bool enabled = false;

  void enable() { enabled = true; }
  void skip() {}
  void update() {}
  void draw_gui() {}
};

#pragma once

// The way from one room to the next.
class LevelController {
 public:
  void update(double) {}
  void draw_gui() {}
  void start_level() {}
};

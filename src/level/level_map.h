#pragma once

// The paper map of a level.
class LevelMap {
 public:
  bool enabled = false;  // it is open
  void toggle() { enabled = !enabled; }
  void do_sacrifice() {}
  void progress() {}
  void draw() {}
  void clear() {}
};

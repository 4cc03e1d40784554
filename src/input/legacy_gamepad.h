#pragma once

#include "runtime/value.h"

// What the buttons of a gamepad do in the legacy core.
class LegacyGamepad {
 public:
  void update() {}
  void async_system(const Record&) {}  // a pad was found or lost
  void set_gamepad_type(int type) { gamepad_type = type < 0 ? 0 : type > 4 ? 4 : type; }

  int gamepad_type = 0;
};

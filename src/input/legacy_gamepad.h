#pragma once

#include "runtime/value.h"

// What the buttons of a gamepad do in the legacy core.
class LegacyGamepad {
 public:
  void update() {}
  void async_system(const Record&) {}  // a pad was found or lost
  void set_gamepad_type(int type) { gamepad_type = type < 0 ? 0 : type > 4 ? 4 : type; }

  // What the player holds at this moment, and whose pictures hints show.
  bool is_gamepad_on_use() const { return false; }
  bool is_left_stick_on_use() const { return false; }
  bool is_playstation_forced() const { return gamepad_type == 1; }
  bool is_xbox_forced() const { return gamepad_type == 2; }
  bool is_generic_forced() const { return gamepad_type == 3; }
  bool is_unified_forced() const { return gamepad_type == 4; }

  int gamepad_type = 0;
};

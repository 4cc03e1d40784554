#pragma once

#include "runtime/value.h"

// Gamepads of the new core.
class GamepadManager {
 public:
  void update() {}
  void async_system(const Record&) {}
};

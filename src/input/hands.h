#pragma once

#include <array>

#include "core/input_gamepad.h"

// Watches what the player's hands do, and says which device is in them.
class Hands {
 public:
  Hands();
  void update(const InputGamepad& pad);

 private:
  bool is_used(const InputGamepad& pad);

  double mouse_follows_finger_ = 0;  // for so many units: a tap may arrive as a click, too
  std::array<double, 4> sticks_{};  // as they stood in the last frame
};

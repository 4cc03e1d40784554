#pragma once

#include "core/held_input.h"

// The mouse as a weapon.
class LegacyMouse {
 public:
  void update();
  void forget();  // what is held does nothing when it is released

 private:
  HeldInput attack_, teleport_;
};

// Whether the mouse is what the player aims with: from its first move or click until a stick, a finger or the arrow
// keys lead the cursor.
class MousePointing {
 public:
  void update(bool others_lead);
  bool is_pointing() const { return is_pointing_; }

 private:
  bool is_pointing_ = false;
};

#pragma once

// The mouse as a weapon.
class LegacyMouse {
 public:
  void update();
  void forget() { attacks_ = teleports_ = false; }  // what is held does nothing when it is released

 private:
  bool attacks_ = false, teleports_ = false;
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

#pragma once

#include <vector>

#include "input/touch_button.h"

// One half of the GUI, for a finger that begins there beside all buttons.
class TouchHalf : public TouchDevice {
 public:
  enum Half { left, right };
  explicit TouchHalf(Half half) : half_(half) {}
  void update(const std::vector<const TouchButton*>& held_buttons);

 protected:
  bool takes(int finger) const override;

 private:
  Half half_;
  const std::vector<const TouchButton*>* held_buttons_ = nullptr;
};

// A stick for the thumb. It appears under the finger, or stands at its place if the player has locked it there.
class TouchJoystick : public TouchHalf {
 public:
  static constexpr Position default_place = {70, 160};
  static constexpr double size = 30;  // radius

  TouchJoystick() : TouchHalf(left) {}
  void update(const std::vector<const TouchButton*>& held_buttons);
  void reset_device() override;
  void draw() const;

  double get_horizontal() const { return (stick.x - base.x) / size; }  // -1 to 1
  double get_vertical() const { return (stick.y - base.y) / size; }    // down is positive

  Position joystick_user_preferences;  // how far the player has moved its place
  Position base = default_place, stick = default_place;

 protected:
  void press() override;
  void hold() override;

 private:
  Position locked_place() const;
};

void draw_touch_stick(Position base, double radius, Position knob);

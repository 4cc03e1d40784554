#pragma once

#include <vector>

#include "input/touch_button.h"

// The half of the GUI in which a finger may begin.
enum class TouchZone { left, right };
bool in_zone(TouchZone zone, double x);

// A stick for the thumb. It appears under the finger, or stands at its place if the player has locked it there.
class TouchJoystick : public TouchDevice {
 public:
  static constexpr Position default_place = {70, 160};
  static constexpr double size = 30;  // radius

  // Fingers that land on these buttons are none for the stick.
  void update(const std::vector<const TouchButton*>& held_buttons);
  void reset_device() override;
  void draw() const;

  double get_horizontal() const { return (stick.x - base.x) / size; }  // -1 to 1
  double get_vertical() const { return (stick.y - base.y) / size; }    // down is positive

  Position joystick_user_preferences;  // how far the player has moved its place
  Position base = default_place, stick = default_place;

 protected:
  bool takes(int finger) const override;
  void press() override;
  void hold() override;

 private:
  Position locked_place() const;

  const std::vector<const TouchButton*>* held_buttons_ = nullptr;
};

void draw_touch_stick(Position base, double radius, Position knob);

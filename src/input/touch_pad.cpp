#include "input/touch_pad.h"

#include <algorithm>
#include <cmath>

void TouchPad::update(const std::vector<const TouchButton*>& held_buttons) {
  held_buttons_ = &held_buttons;
  TouchDevice::update();
}

bool TouchPad::takes(int finger) const {
  const double x = touch::gui_x(finger), y = touch::gui_y(finger);
  return in_zone(TouchZone::right, x) &&
         std::ranges::none_of(*held_buttons_,
                              [&](const TouchButton* button) { return button->point_in_button(x, y); });
}

void TouchPad::press() { previous_ = {touch::gui_x(device), touch::gui_y(device)}; }

void TouchPad::hold() {
  constexpr double distance_that_doubles = 20;
  const double across = touch::gui_x(device) - previous_.x, down = touch::gui_y(device) - previous_.y;
  const double factor = 1 + std::hypot(across, down) / distance_that_doubles;
  current_ = {across * factor, down * factor};
  press();
}

void TouchPad::reset_device() {
  TouchDevice::reset_device();
  current_ = {};
}

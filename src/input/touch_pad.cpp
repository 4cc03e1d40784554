#include "input/touch_pad.h"

#include <cmath>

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

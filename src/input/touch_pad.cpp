#include "input/touch_pad.h"

#include <algorithm>
#include <cmath>

#include "core/game_time.h"

void TouchPad::press() {
  previous_ = {touch::gui_x(device), touch::gui_y(device)};
  pace_ = 0;
}

void TouchPad::hold() {
  constexpr double pace_that_doubles = 20;
  const Position now{touch::gui_x(device), touch::gui_y(device)};
  const double across = now.x - previous_.x, down = now.y - previous_.y;
  // Screens tell of a finger less often than a quick game asks, so the pace is that of the last sixtieth of a second.
  const double sixtieths = 2 * frame_units();
  pace_ += (std::hypot(across, down) / sixtieths - pace_) * std::min(1.0, sixtieths);
  const double factor = 1 + pace_ / pace_that_doubles;
  current_ = {across * factor, down * factor};
  previous_ = now;
}

void TouchPad::reset_device() {
  TouchDevice::reset_device();
  current_ = {};
}

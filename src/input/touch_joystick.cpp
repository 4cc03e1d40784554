/*
 * Watches one half of the GUI for a finger that lands beside the given buttons, and makes a
 * movement stick of the left half. The stick's value is the distance of the knob from its base, so
 * both have to be moved together when nothing is held.
 */
#include "input/touch_joystick.h"

#include <algorithm>

#include "core/preferences.h"
#include "runtime/numbers.h"
#include "runtime/window.h"

void TouchHalf::update(const std::vector<const TouchButton*>& held_buttons) {
  // The pointer is read by takes during the update below and needs the list only that long.
  // Updating through the base class alone would leave it null or stale.
  held_buttons_ = &held_buttons;
  TouchDevice::update();
}

bool TouchHalf::takes(int finger) const {
  const double x = touch::gui_x(finger), y = touch::gui_y(finger);
  return (x < window::gui_width() / 2) == (half_ == left) &&
         std::ranges::none_of(*held_buttons_, [&](const TouchButton* button) { return button->point_in_button(x, y); });
}

void TouchJoystick::update(const std::vector<const TouchButton*>& held_buttons) {
  // Lets a locked stick follow a change of the player's preferences, but not while a finger holds
  // it.
  if (!device_on_use() && global::config_mobile_joystic_locked) base = stick = locked_place();
  TouchHalf::update(held_buttons);
}

Position TouchJoystick::locked_place() const {
  return {default_place.x + joystick_user_preferences.x, default_place.y + joystick_user_preferences.y};
}

void TouchJoystick::press() {
  base = global::config_mobile_joystic_locked ? locked_place() : Position{touch::gui_x(device), touch::gui_y(device)};
}

void TouchJoystick::hold() {
  const double x = touch::gui_x(device), y = touch::gui_y(device);
  // The knob stops at the rim: a finger 45 to the right of the base moves it 30, a value of 1, and
  // one at 15 gives 0.5.
  const double reach = std::min(size, distance_between(base.x, base.y, x, y));
  const double direction = direction_to(base.x, base.y, x, y);
  stick = {base.x + offset_x(reach, direction), base.y + offset_y(reach, direction)};
}

void TouchJoystick::reset_device() {
  TouchDevice::reset_device();
  // With the knob back on its base both axes read 0, so movement ends with the touch.
  stick = base;
}

void TouchJoystick::draw() const {
  if (device_on_use() || global::config_mobile_joystic_locked) draw_touch_stick(base, size, stick);
}

void draw_touch_stick(Position base, double radius, Position knob) {
  draw_touch_disc("spr_touch_button_base_circle", base, radius, 0.6);
  draw_touch_disc("spr_touch_button_base_circle", knob, 0.35 * radius, 1);
}

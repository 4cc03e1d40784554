/*
 * Shows a small colour wheel that grows and slides to the middle of the GUI once touched, and lets
 * the held finger choose the colour shared by all touch controls. Each update first places the
 * wheel and deals with the finger, then lets it grow a step. Drawing and choosing use the same
 * hues, so the finger gets the colour it points at.
 */
#include "input/touch_color_picker.h"

#include <algorithm>
#include <vector>

#include "core/game_time.h"
#include "core/screen_anchors.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"

namespace {

constexpr int wedges = 255;
constexpr double ring = 0.9;  // from here out hues are pure

Color hue_of_wedge(int wedge) { return color::hsv(wedge, 255, 255); }

}  // namespace

std::optional<Color> color_of_wheel(double direction, double distance) {
  if (distance > 1) return std::nullopt;
  // A direction of 180 gives wedge 127. A full 360 would give 255, one past the last, and is held
  // at 254.
  const int wedge = std::clamp(static_cast<int>(direction * wedges / 360), 0, wedges - 1);
  // At distance 0.45 the colour is half white and half hue; from 0.9 to the rim it is the pure
  // hue.
  return color::mix(color::white, hue_of_wedge(wedge), std::min(1.0, distance / ring));
}

// The finger that opens the wheel may lift before it has grown.
TouchColorPicker::TouchColorPicker() {
  answers_mouse = true;
  on_release = [this] {
    if (is_grown()) close();
  };
}

void TouchColorPicker::update() {
  TouchDevice::update();
  if (color_selecting_) approach(scale_, max_scale, 0.7);
}

void TouchColorPicker::find_place() {
  // Goes from 0 at scale 1 to 1 at full size. Halfway, at 3.85, the wheel stands at half its small
  // offset, (20, -20) from the middle.
  const double to_the_middle = (scale_ - 1) / (max_scale - 1);
  const Position middle = window_get_gui_anchor().centre;
  centre_ = {middle.x + small_place.x * (1 - to_the_middle), middle.y + small_place.y * (1 - to_the_middle)};
}

bool TouchColorPicker::takes(int finger) const {
  return distance_between(touch::gui_x(finger), touch::gui_y(finger), centre_.x, centre_.y) <= radius();
}

void TouchColorPicker::missed() {
  // A touch beside the wheel is passed over while it still grows.
  if (color_selecting_ && is_grown()) close();
}

void TouchColorPicker::press() { color_selecting_ = true; }

void TouchColorPicker::hold() {
  // The wheel moves under the finger while it grows, so a colour taken earlier would be one the
  // player didn't point at.
  if (!is_grown()) return;
  const double x = touch::gui_x(device), y = touch::gui_y(device);
  const auto color = color_of_wheel(direction_to(centre_.x, centre_.y, x, y),
                                    distance_between(centre_.x, centre_.y, x, y) / radius());
  // A finger that slides off the wheel leaves the last colour as it was.
  if (color) TouchButton::user_color_of_all_buttons = *color;
}

void TouchColorPicker::close() {
  color_selecting_ = false;
  scale_ = 1;
}

void TouchColorPicker::draw() const {
  draw_touch_disc("spr_touch_button_base_circle", centre_, 1.15 * radius(), 0.65);
  std::vector<draw::Vertex> corners;
  const auto add_wheel = [&](double share, bool white_centre) {
    const auto rim = [&](int wedge) {
      const double direction = 360.0 * wedge / wedges;
      return Position{centre_.x + offset_x(share * radius(), direction), centre_.y + offset_y(share * radius(), direction)};
    };
    for (int wedge = 0; wedge < wedges; ++wedge) {
      const Color hue = hue_of_wedge(wedge);
      const Position from = rim(wedge), to = rim(wedge + 1);
      corners.push_back({centre_.x, centre_.y, white_centre ? color::white : hue});
      corners.push_back({from.x, from.y, hue});
      corners.push_back({to.x, to.y, hue});
    }
  };
  // The order matters: the full disc of pure hues lies below, and the smaller one that fades from
  // white covers all but its outer tenth.
  add_wheel(1, false);
  add_wheel(ring, true);
  draw::primitive(draw::Primitive::triangles, corners);
}

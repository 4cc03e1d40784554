/*
 * Places, hit-tests and draws a round button. Its brightness is a running sum: a press and a lock
 * each add 0.5 and each take it back when they end, so a button both held and locked stands at 1.
 * The centre is worked out anew at the start of each update, before fingers are tested against it.
 */
#include "input/touch_button.h"

#include "core/screen_anchors.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"
#include "runtime/shader.h"

TouchButton::TouchButton(Anchor anchor, double x, double y, double size_factor, Sprite symbol)
    : anchor(anchor), button_xoffset(x), button_yoffset(y), foreground_sprite(symbol), scale(size * size_factor) {}

void TouchButton::lock(bool lock) {
  // Only a change moves the sum, so it can be called each frame with the same value without piling
  // up brightness.
  if (lock != locked) brightness += lock ? add_brightness : -add_brightness;
  locked = lock;
}

void TouchButton::show_lit(bool lit) {
  if (lit || !device_on_use()) lock(lit);
}

void TouchButton::find_place() {
  const Position corner = get_selected_anchor_offset_from_window_gui_anchor(static_cast<int>(anchor));
  centre = {corner.x + button_xoffset + button_user_preferences.x,
            corner.y + button_yoffset + button_user_preferences.y};
}

double TouchButton::radius() const {
  // A percentage of zero or less counts as 100. Radius 16 at 150 percent gives 24.
  return button_user_preferences.scale > 0 ? scale * button_user_preferences.scale / 100 : scale;
}

bool TouchButton::point_in_button(double x, double y) const {
  // The right and bottom edges don't belong to the square, so two that touch never share a point.
  if (is_square) return x >= centre.x - scale && x < centre.x + scale && y >= centre.y - scale && y < centre.y + scale;
  return distance_between(x, y, centre.x, centre.y) <= radius();
}

bool TouchButton::takes(int finger) const {
  return point_in_button(touch::gui_x(finger), touch::gui_y(finger));
}

void TouchButton::reset_device() {
  // Takes back what press added. It has to come before the base lets go of the finger, since
  // afterwards nothing tells that one was there.
  if (device_on_use()) brightness -= add_brightness;
  TouchDevice::reset_device();
}

void TouchButton::draw(double alpha) const {
  const double r = radius();
  shader::use(shader::Program::touch_button);
  shader::set(shader::Program::touch_button, "brightness", brightness);
  draw_touch_disc(background_sprite, centre, r, alpha);
  draw::sprite_stretched(foreground_sprite, 0, centre.x - r, centre.y - r, 2 * r, 2 * r, color::white, alpha);
  shader::use(shader::Program::none);
}

void draw_touch_disc(Sprite disc, Position centre, double radius, double alpha) {
  draw::sprite_stretched(disc, 0, centre.x - radius, centre.y - radius, 2 * radius, 2 * radius,
                         TouchButton::user_color_of_all_buttons, alpha);
}

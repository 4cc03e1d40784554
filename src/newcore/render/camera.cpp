/*
 * Works out which part of the room is seen, and how far it is zoomed and tilted. update draws x
 * and y towards the followed objects, held near the anchors if there are any, eases the scale so
 * that the targets fit, and lets the tilt of a blow and the drunken sway fade. These two are added
 * to the view alone and not to x and y, so they leave no lasting shift. The initial position must
 * be set before setup, which places the camera there.
 */
#include "newcore/render/camera.h"

#include <algorithm>
#include <cmath>

#include "core/display.h"
#include "newcore/game_config.h"
#include "render/camera_helpers.h"
#include "runtime/instances.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "runtime/sound.h"
#include "runtime/surface.h"
#include "runtime/window.h"

namespace {

void add(std::vector<Camera::Target>& targets, const Camera::Target& target) {
  // A target listed twice would count twice in the centre.
  if (target.exists() && std::find(targets.begin(), targets.end(), target) == targets.end())
    targets.push_back(target);
}

Position centre_of(const std::vector<Camera::Target>& targets) {
  Position sum;
  int number = 0;
  for (const Camera::Target& target : targets) {
    if (!target.exists()) continue;
    const Position position = target.position();
    sum.x += position.x;
    sum.y += position.y;
    ++number;
  }
  // Targets that are gone were passed over; with none left this gives 0, 0 instead of dividing by
  // zero.
  return number == 0 ? Position() : Position{sum.x / number, sum.y / number};
}

}  // namespace

void DamagedCamera::get_damage(double amount) {
  const ViewRoll roll = roll_of_blow(amount);
  angle_direction = roll.side;
  angle = roll.angle;
}

void DamagedCamera::update(double step) {
  // An angle of -3 with direction -1 becomes -2 after a step of 1. The maximum ends it at exactly
  // 0, which the test below needs.
  angle = angle_direction * std::max(0.0, std::abs(angle) - step);
  if (angle == 0) reset();
}

void DamagedCamera::reset() {
  angle_direction = 0;
  angle = 0;
}

void DrunkenCamera::start(double new_duration, double new_radius, double new_angle_range) {
  // update divides by the duration, so zero or less is refused.
  if (!(new_duration > 0)) return;
  duration = new_duration;
  radius = new_radius;
  angle_range = new_angle_range;
  // time is not set back, so a fresh start takes up the swing where it was, while the fade begins
  // anew.
  timer = 0;
  enabled = true;
}

void DrunkenCamera::update(double step) {
  if (!enabled) {
    const double kept = 1 - 0.1 * step;
    x *= kept;
    y *= kept;
    angle *= kept;
    return;
  }
  timer += step;
  time += step * speed;
  const double left = duration - timer;
  if (left <= 0) {
    x = y = angle = 0;
    enabled = false;
    return;
  }
  const double fade = left / duration;
  // The wave for height and tilt runs a full circle while the sideways swing below runs half of
  // one, so x sways at half their pace.
  const double wave = -offset_y(1, time * 360);
  x = offset_x(radius, time * 180) * fade;
  y = wave * radius * fade;
  angle = wave * angle_range * fade;
}

void DrunkenCamera::reset() {
  enabled = false;
  time = duration = timer = x = y = angle = 0;
}

Position Camera::Target::position() const {
  // Callers check exists first, as an instance that is gone could not be read here.
  if (place_) return *place_;
  const Instance& instance = *instance_.instance();
  return {instance.x, instance.y};
}

Camera::Camera(double native_width, double native_height)
    : native_width(native_width), native_height(native_height), width(native_width), height(native_height) {}

void Camera::setup(double new_width, double new_height) {
  sound::set_listener_angle(90);
  width = native_width = new_width;
  height = native_height = new_height;
  port_width_ = width * game_config().screen.size;
  port_height_ = height * game_config().screen.size;
  application_surface::resize(port_width_, port_height_);
  window::set_gui_size(width, height);
  view::enabled = true;
  view::width = width;
  view::height = height;
  view::angle = 0;
  window_set(false);
  set_position(initial_x, initial_y);
}

void Camera::window_set(bool center) {
  resize_window_to_fit(port_width_, port_height_, native_width, native_height);
  if (center) window::center();
}

void Camera::clear() { view::enabled = false; }

void Camera::set_position(double new_x, double new_y) {
  x = new_x;
  y = new_y;
  set_view_position(x, y);
}

void Camera::set_view_position(double centre_x, double centre_y) {
  view::x = view_edge(centre_x, width, room::width());
  view::y = view_edge(centre_y, height, room::height());
  sound::set_listener(centre_x, centre_y);
}

void Camera::set_initial_position(double new_x, double new_y) {
  initial_x = new_x;
  initial_y = new_y;
}

void Camera::add_anchor(const Target& target) { add(anchor_objects, target); }
void Camera::remove_anchor(const Target& target) { std::erase(anchor_objects, target); }
void Camera::add_following_object(const Target& target) { add(followed_objects, target); }
void Camera::remove_following_object(const Target& target) { std::erase(followed_objects, target); }
Position Camera::get_anchor_centre() const { return centre_of(anchor_objects); }
Position Camera::get_followed_centre() const { return centre_of(followed_objects); }

void Camera::set_max_distance(double distance) { max_distance = std::max(0.0, distance); }
void Camera::set_inert(double inertia) { inert = std::max(0.0, inertia); }

void Camera::reset_all() {
  reset_anchors();
  reset_following_object();
  reset_inert();
  reset_max_distance();
  reset_initial_position();
  damage.reset();
  stunned.reset();
}

void Camera::update(double step) {
  if (!followed_objects.empty()) {
    Position target = get_followed_centre();
    if (!anchor_objects.empty()) {
      const Position anchor = get_anchor_centre();
      // With the anchors' centre at 100, 100, the followed centre at 300, 100, the camera at 250,
      // 100 and a max_distance of 30, the lead is 30 and the target 130, 100.
      const double lead = std::min(max_distance, distance_between(x, y, target.x, target.y));
      const double direction = direction_to(anchor.x, anchor.y, target.x, target.y);
      target = {anchor.x + offset_x(lead, direction), anchor.y + offset_y(lead, direction)};
    }
    move_camera(target.x, target.y, inert, max_distance, step);
  }
  update_scale(step);
  damage.update(step);
  stunned.update(step);
  view::angle = angle + stunned.angle + damage.angle;
  // Comes after update_scale, as the view's edges depend on the new width and height.
  set_view_position(x + stunned.x, y + stunned.y);
}

void Camera::move_camera(double target_x, double target_y, double inertia, double longest_step, double step) {
  // The least divisor of 1.5 keeps a step of 1 to two thirds of the way at most. With 90 to go,
  // inertia 10 and a longest_step of 5, the move of 9 is cut to 5.
  const double share = step / std::max(1.5, inertia);
  double step_x = (target_x - x) * share, step_y = (target_y - y) * share;
  const double length = std::hypot(step_x, step_y), longest = longest_step * step;
  if (length > longest) {
    step_x *= longest / length;
    step_y *= longest / length;
  }
  set_position(x + step_x, y + step_y);
}

double Camera::get_required_scale() const {
  constexpr double margin = 128;
  const std::vector<Target>& targets = anchor_objects.empty() ? followed_objects : anchor_objects;
  // Starts inside out, so that the first target sets all four edges. With no target the size stays
  // negative and the scale ends at min_scale.
  Box box{999999, 999999, -999999, -999999};
  for (const Target& target : targets) {
    if (!target.exists()) continue;
    const Position position = target.position();
    box = {std::min(box.left, position.x), std::min(box.top, position.y), std::max(box.right, position.x),
           std::max(box.bottom, position.y)};
  }
  // At a native 320 by 180, targets 512 apart across and 52 down need the larger of 640 / 320 and
  // 180 / 180, so 2: a view twice as wide and high.
  const double required =
      std::max((box.width() + margin) / native_width, (box.height() + margin) / native_height);
  return clamped(required, min_scale, max_scale);
}

void Camera::update_scale(double step) {
  // After a long frame the eased step would overshoot, down to an empty view.
  current_scale =
      clamped(current_scale + (get_required_scale() - current_scale) / scale_inert * step, min_scale, max_scale);
  // Taken from the native size each time, so that scales do not multiply up from frame to frame.
  view::width = width = native_width * current_scale;
  view::height = height = native_height * current_scale;
}

// The GUI keeps the size that setup gave it, so at scale 2 a point 200 to the right of view::x in
// the room lies at 100.
double Camera::get_gui_xoffset(double room_x) const { return (room_x - view::x) / current_scale; }
double Camera::get_gui_yoffset(double room_y) const { return (room_y - view::y) / current_scale; }

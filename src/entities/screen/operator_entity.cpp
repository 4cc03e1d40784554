#include "entities/screen/operator_entity.h"

#include <cmath>

#include "core/game_time.h"
#include "core/globals_camera.h"
#include "core/globals_game.h"
#include "runtime/numbers.h"

using namespace global;

namespace {

constexpr int width_only = 1, height_only = 2, both_sides = 3;

// May pass the goal by less than a step.
double stepped(double from, double to, double step) { return from + step * sign_of(to - from); }

}  // namespace

void OperatorEntity::created() {
  e_term_start_w = camera_w;
  e_term_start_h = camera_h;
}

void OperatorEntity::on_activate() {
  const double width = e_op_input_width, height = e_op_input_height, angle = e_op_input_angle;
  switch (e_op_operation) {
    case 1: zoom(width, height); break;
    case 2: camera_w = limited_width(width); break;
    case 3: camera_h = limited_height(height); break;
    case 4: return zoom_smoothly(both_sides);
    case 5: return zoom_smoothly(width_only);
    case 6: return zoom_smoothly(height_only);
    case 7: turn(camera_angle, camera_angle + angle); break;
    case 8: shake(camera_shake + angle); break;
    case 9: turn(camera_angle, angle); break;
    case 10: shake(angle); break;
    default: zoom(camera_w + width, camera_h + height);
  }
  done();
}

void OperatorEntity::zoom(double width, double height) {
  camera_w = limited_width(width);
  camera_h = limited_height(height);
}

double OperatorEntity::limited_width(double width) const {
  return clamped(width, e_op_limit_min_width, e_op_limit_max_width);
}

double OperatorEntity::limited_height(double height) const {
  return clamped(height, e_op_limit_min_height, e_op_limit_max_height);
}

void OperatorEntity::zoom_smoothly(int sides) {
  e_term_lerp_mode = sides;
  e_term_start_w = camera_w;
  e_term_start_h = camera_h;
  e_term_op_time = e_op_time;
}

void OperatorEntity::turn(double& angle, double to) {
  angle = e_op_limit_angle < 0 ? to : clamped(to, -e_op_limit_angle, e_op_limit_angle);
}

// It dies down from its side to the middle.
void OperatorEntity::shake(double to) {
  turn(camera_shake, to);
  camera_shake_direction = static_cast<int>(sign_of(camera_shake));
}

void OperatorEntity::done() {
  if (e_destroy_self) destroy();
}

void OperatorEntity::step() {
  Super::step();
  if (!game_freeze && e_term_lerp_mode != 0) go_on();
}

void OperatorEntity::go_on() {
  switch (e_op_lerp_implementation) {
    case 1: return step_ever_slower();
    case 2: return step_in_time();
    default: return step_evenly();
  }
}

// Both sides arrive together if the view already has the shape that it is to get.
void OperatorEntity::step_evenly() {
  const double height_step = e_op_speed * frame_units();
  const double width_step = e_op_input_height == 0 ? height_step : height_step * e_op_input_width / e_op_input_height;
  zoom(e_term_lerp_mode & width_only ? stepped(camera_w, e_op_input_width, width_step) : camera_w,
       e_term_lerp_mode & height_only ? stepped(camera_h, e_op_input_height, height_step) : camera_h);
  arrive_within(width_step, height_step);
}

void OperatorEntity::step_ever_slower() {
  const double part = eased_share(e_op_speed / 2);
  zoom(e_term_lerp_mode & width_only ? lerp(camera_w, e_op_input_width, part) : camera_w,
       e_term_lerp_mode & height_only ? lerp(camera_h, e_op_input_height, part) : camera_h);
  arrive_within(e_op_speed / 2, e_op_speed / 2);
}

// The other side counts, too, when only one is on its way.
void OperatorEntity::arrive_within(double width_step, double height_step) {
  const double width = limited_width(e_op_input_width), height = limited_height(e_op_input_height);
  if (std::abs(camera_w - width) >= width_step || std::abs(camera_h - height) >= height_step) return;
  zoom(width, height);
  e_term_lerp_mode = 0;
  done();
}

void OperatorEntity::step_in_time() {
  const double left = e_term_op_time > 0 && e_op_time > 0 ? e_term_op_time / e_op_time : 0;
  zoom(e_term_lerp_mode & width_only ? lerp(e_op_input_width, e_term_start_w, left) : camera_w,
       e_term_lerp_mode & height_only ? lerp(e_op_input_height, e_term_start_h, left) : camera_h);
  e_term_op_time -= frame_units();
  if (left > 0) return;
  e_term_lerp_mode = 0;
  done();
}

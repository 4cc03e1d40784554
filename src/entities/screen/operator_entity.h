#pragma once

#include "entities/core/acting_entity.h"

// Turns, shakes and zooms the view, at once or smoothly.
class OperatorEntity : public ActingEntity {
  OBJECT(OperatorEntity, "ent_operator", ActingEntity)

  // 0 adds to the view's size, 1 sets it, 2 its width, 3 its height; 4 to 6 do the same smoothly. 7 adds to the angle, 8
  // to the shake; 9 and 10 set them.
  VARIABLE(int, e_op_operation, 0)
  VARIABLE(double, e_op_input_width, 64)
  VARIABLE(double, e_op_input_height, 48)
  VARIABLE(double, e_op_input_angle, 0)
  VARIABLE(double, e_op_limit_min_width, 32)
  VARIABLE(double, e_op_limit_max_width, 448)
  VARIABLE(double, e_op_limit_min_height, 24)
  VARIABLE(double, e_op_limit_max_height, 336)
  VARIABLE(double, e_op_limit_angle, -1)  // to both sides; below 0: none
  VARIABLE(bool, e_destroy_self, false)   // it goes once it is done

  // Smoothly: 0 in even steps, 1 ever slower, 2 in a given time.
  VARIABLE(int, e_op_lerp_implementation, 0)
  VARIABLE(double, e_op_speed, 0.5)  // pixels of height a unit, or the part of the way
  VARIABLE(double, e_op_time, 0)

  VARIABLE(int, e_term_lerp_mode, 0)  // what is still on its way: 1 the width, 2 the height, 3 both
  VARIABLE(double, e_term_start_w, 0)
  VARIABLE(double, e_term_start_h, 0)
  VARIABLE(double, e_term_op_time, 0)  // left

  void created() override;
  void step() override;

 protected:
  void on_activate() override;

 private:
  double limited_width(double width) const;
  double limited_height(double height) const;
  void zoom(double width, double height);
  void zoom_smoothly(int sides);
  void turn(double& angle, double to);
  void shake(double to);
  void done();

  void go_on();
  void step_evenly();
  void step_ever_slower();
  void step_in_time();
  void arrive_within(double width_step, double height_step);
};

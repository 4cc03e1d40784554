#pragma once

#include "core/position.h"

class CharacterObject;

// Brings a character to where it wants to go, or where somebody leads it.
class CharacterMovement {
 public:
  CharacterMovement(CharacterObject& character, double default_speed);

  void set_destination(double x, double y);  // or the nearest place that it can stand at
  void set_movement_speed(double speed);
  double get_movement_speed() const { return movement_speed_; }
  void do_walk(double step);  // toward the destination, round what is solid
  bool has_arrived();

  // Led by keys or a stick. At a slant against a wall it slides along.
  void move_by_axis(double across, double down, double speed, double step);

  Position destination;

 private:
  void move_along(double Position::*axis, Position& left);
  bool attempt_slope_move(const Position& motion);

  CharacterObject& character_;
  double movement_speed_;  // pixels a sixtieth of a second
};

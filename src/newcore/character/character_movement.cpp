#include "newcore/character/character_movement.h"

#include <cmath>

#include "newcore/character/character_object.h"
#include "newcore/character/heights.h"
#include "newcore/character/without_body.h"
#include "runtime/motion.h"
#include "runtime/room.h"

CharacterMovement::CharacterMovement(CharacterObject& character, double default_speed)
    : destination{character.x, character.y}, character_(character), movement_speed_(std::max(0.0, default_speed)) {}

void CharacterMovement::set_destination(double x, double y) {
  const Position here{character_.x, character_.y};
  character_.set_position(x, y);
  destination = {character_.x, character_.y};
  character_.set_position(here.x, here.y);
}

void CharacterMovement::set_movement_speed(double speed) { movement_speed_ = std::max(0.0, speed); }

void CharacterMovement::do_walk(double step) {
  const double length = movement_speed_ * step;
  if (character_.solid)
    motion::potential_step_among_solids(character_, destination.x, destination.y, length);
  else
    motion::straight_step(character_, destination.x, destination.y, length);
  character_.has_moved();
}

bool CharacterMovement::has_arrived() {
  if (distance_between(character_.x, character_.y, destination.x, destination.y) >= movement_speed_) return false;
  character_.set_position(destination.x, destination.y);
  return true;
}

void CharacterMovement::move_by_axis(double across, double down, double speed, double step) {
  const double length = std::hypot(across, down);
  const double too_long = std::max(1.0, length);
  set_movement_speed(speed * std::min(length, 1.0));
  // However fast its file says it is, it has left the room by then.
  const double way = std::min(speed * step, room::width() + room::height());
  Position left{across / too_long * way, down / too_long * way};
  {
    const WithoutBody walks_alone(character_);
    move_along(&Position::x, left);
    move_along(&Position::y, left);
  }
  if (length > 0) character_.direction = direction_to(0, 0, across, down);
  character_.has_moved();
}

void CharacterMovement::move_along(double Position::*axis, Position& left) {
  while (std::abs(left.*axis) > 0.01) {
    Position place{character_.x, character_.y};
    const double part = clamped(left.*axis, -1, 1);
    place.*axis += part;
    if (place_meeting_solid_z(character_, place.x, place.y)) {
      if (attempt_slope_move(left)) left = {};
      return;
    }
    character_.x = place.x;
    character_.y = place.y;
    left.*axis -= part;
  }
}

bool CharacterMovement::attempt_slope_move(const Position& motion) {
  constexpr int limit = 4;
  const double length = std::hypot(motion.x, motion.y);
  for (int down = -limit; down <= limit; ++down)
    for (int across = -limit; across <= limit; ++across) {
      if (across * motion.x + down * motion.y <= 0) continue;
      if (place_meeting_solid_z(character_, character_.x + across, character_.y + down)) continue;
      const double distance = std::hypot(across, down);
      const Position part{clamped(across / distance * length, -1, 1), clamped(down / distance * length, -1, 1)};
      for (double steps = std::ceil(length); steps > 0; --steps) {
        if (place_meeting_solid_z(character_, character_.x + part.x, character_.y + part.y)) return false;
        character_.x += part.x;
        character_.y += part.y;
      }
      return true;
    }
  return false;
}

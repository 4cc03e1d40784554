#include "runtime/motion.h"

#include <algorithm>
#include <cmath>

#include "runtime/clock.h"
#include "runtime/collision.h"
#include "runtime/numbers.h"

namespace motion {
namespace {

template <class Blocked>
bool is_free(const Instance& walker, double direction, double length, double look_ahead, Blocked&& blocked) {
  for (double ahead = 1; ahead <= look_ahead; ++ahead)
    if (blocked(walker.x + offset_x(length * ahead, direction), walker.y + offset_y(length * ahead, direction)))
      return false;
  return true;
}

// Moves toward a direction if the way is free for a few steps ahead.
template <class Blocked>
bool try_direction(Instance& walker, double direction, double length, double look_ahead, Blocked&& blocked) {
  if (!is_free(walker, direction, length, look_ahead, blocked)) return false;
  walker.x += offset_x(length, direction);
  walker.y += offset_y(length, direction);
  walker.direction = direction;
  return true;
}

template <class Blocked>
bool step_round(Instance& walker, double goal_x, double goal_y, double length, Blocked&& blocked) {
  if (walker.x == goal_x && walker.y == goal_y) return true;
  const PotentialSettings& settings = potential_settings();
  const double toward = direction_to(walker.x, walker.y, goal_x, goal_y);
  if (distance_between(walker.x, walker.y, goal_x, goal_y) <= length) {
    if (blocked(goal_x, goal_y)) return false;
    walker.x = goal_x;
    walker.y = goal_y;
    walker.direction = toward;
    return true;
  }
  const auto turn_on_the_spot = [&](double by) {
    if (settings.turn_on_the_spot) walker.direction = std::fmod(walker.direction + by + 360, 360);
    return false;
  };
  // Nobody walks away from a goal that they could walk to: a corridor has no room to turn round in a curve.
  const double turn = angle_difference(toward, walker.direction);
  const double toward_goal = std::copysign(settings.largest_turn, turn);
  const auto sees_goal = [&] { return is_free(walker, toward, length, settings.look_ahead, blocked); };
  if (settings.turn_on_the_spot && std::abs(turn) > 90 && sees_goal()) return turn_on_the_spot(toward_goal);
  // Straight on, then a little further to either side each time, as far as the walker may turn in one step.
  for (double aside = 0; aside < 180; aside += settings.increment)
    for (const double side : {aside, -aside}) {
      const double direction = toward + side;
      if (std::abs(angle_difference(direction, walker.direction)) > settings.largest_turn) continue;
      if (try_direction(walker, std::fmod(direction + 360, 360), length, settings.look_ahead, blocked)) return false;
      if (aside == 0) break;
    }
  return turn_on_the_spot(sees_goal() ? toward_goal : settings.largest_turn);
}

void turn_at_most(Instance& walker, double from, double degrees) {
  const double turn = angle_difference(walker.direction, from);
  if (std::abs(turn) > degrees) walker.direction = std::fmod(from + std::copysign(degrees, turn) + 360, 360);
}

// A long frame is several steps, so that nobody looks further ahead in it. In a short one the way is chosen as freely, but
// faced later.
template <class Blocked>
bool step(Instance& walker, double goal_x, double goal_y, double length, Blocked&& blocked) {
  const double sixtieths = 60 * clock_time::frame_seconds(), steps = std::max(1.0, std::round(sixtieths));
  for (int i = 0; i < steps; ++i) {
    const double faced = walker.direction;
    if (step_round(walker, goal_x, goal_y, length / steps, blocked)) return true;
    turn_at_most(walker, faced, potential_settings().largest_turn * sixtieths / steps);
  }
  return false;
}

}  // namespace

PotentialSettings& potential_settings() {
  static PotentialSettings settings;
  return settings;
}

bool potential_step(Instance& walker, double goal_x, double goal_y, double length, const ObjectType& obstacle) {
  return step(walker, goal_x, goal_y, length, [&](double x, double y) {
    return collision::at(walker, x, y, obstacle) != nullptr;
  });
}

bool potential_step_among_solids(Instance& walker, double goal_x, double goal_y, double length) {
  return step(walker, goal_x, goal_y, length,
              [&](double x, double y) { return collision::solid_at(walker, x, y) != nullptr; });
}

bool straight_step(Instance& walker, double goal_x, double goal_y, double length) {
  const double left = distance_between(walker.x, walker.y, goal_x, goal_y);
  if (left > 0) walker.direction = direction_to(walker.x, walker.y, goal_x, goal_y);
  if (left <= length) {
    walker.x = goal_x;
    walker.y = goal_y;
    return true;
  }
  walker.x += offset_x(length, walker.direction);
  walker.y += offset_y(length, walker.direction);
  return false;
}

}  // namespace motion

#pragma once

#include "runtime/instance.h"

// Walking toward a goal round obstacles, a step at a time.
namespace motion {

struct PotentialSettings {
  double largest_turn = 30;   // degrees in a sixtieth of a second
  double increment = 10;      // between the directions that are tried
  double look_ahead = 3;      // steps that must be free
  bool turn_on_the_spot = true;
};
PotentialSettings& potential_settings();

// One step of the given length toward the goal. Never enters an obstacle, lands exactly on the goal when it is
// within one step, and sets `direction` to the way it went. True when the goal is reached.
bool potential_step(Instance& walker, double goal_x, double goal_y, double length, const ObjectType& obstacle);
bool potential_step_among_solids(Instance& walker, double goal_x, double goal_y, double length);

// Straight toward the goal, through everything. True when it is reached.
bool straight_step(Instance& walker, double goal_x, double goal_y, double length);

}  // namespace motion

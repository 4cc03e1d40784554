#pragma once

#include <vector>

#include "runtime/instance.h"

// How shots fly and thrown pickups slide: in steps of at most a pixel, so that they pass through nothing however fast
// they are.

using Obstacles = std::vector<const ObjectType*>;  // with the types below them

// Moves along `direction` until it touches an obstacle. `previous` is where it last touched none.
void stepped_flight(Instance& flyer, double distance, const Obstacles& obstacles, double& previous_x,
                    double& previous_y);

// Back to that place, and turned away from what it touched.
void bounce_off(Instance& flyer, const Instance& other, double previous_x, double previous_y);

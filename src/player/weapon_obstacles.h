#pragma once

#include "player/stepped_flight.h"

// What stops a shot of the player: walls and every kind of creature.
const Obstacles& weapon_obstacles();

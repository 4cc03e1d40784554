#pragma once

#include "runtime/globals.h"

GLOBAL(bool, player_teleport, false)           // flying
GLOBAL(bool, player_teleport_previous, false)  // in the frame before
GLOBAL(int, player_is_suspected_in_teleportation, 0)  // frames after a teleport

#pragma once

#include "runtime/asset.h"

// The way in which the game changes rooms: whatever sleeps far from the player is woken first, so that it takes
// part in the room's end.
void suppress_room_goto(Room room);

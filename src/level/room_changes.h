#pragma once

#include "runtime/asset.h"

// The way in which the game changes rooms: whatever sleeps far from the player is woken first, so that it takes
// part in the room's end. The change takes effect at the end of the frame.
void suppress_room_goto(Room room);
void suppress_room_restart();

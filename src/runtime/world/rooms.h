#pragma once

#include "runtime/room.h"

// What the program's loop does with rooms.
namespace rooms {

bool change_requested();
void enter_requested();  // ends the current room, if any, and builds the next
void start_requested();  // room_start for all
void leave_for_good();   // at the end of the program: everything goes
void reset();            // as if nothing had run

}  // namespace rooms

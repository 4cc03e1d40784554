#include "level/room_changes.h"

#include "runtime/room.h"

void suppress_room_goto(Room room) { room::go_to(room); }

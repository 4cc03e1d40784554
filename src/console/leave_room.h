#pragma once

#include "runtime/asset.h"

// What a pause holds back would be heard in the next room.
void silence_stopped_world();

// Ends a command with a change of rooms, without any music; always true.
bool leave_for(Room room);
bool jump(Room room);             // out of custom maps
bool leave_as_wished(Room room);  // asks whether the arcade and custom maps are on there

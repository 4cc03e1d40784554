#pragma once

#include "runtime/asset.h"

// What a pause holds back would be heard in the next room.
void silence_stopped_world();

void leave_for(Room room);  // without any music

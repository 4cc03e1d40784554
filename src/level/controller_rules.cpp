#include "core/globals_game.h"
#include "level/controller_object.h"

// The first frame of a level stands still, so that everything in it is set up before anything acts.
void ControllerObject::step() {
  if (delta_fix < 2) global::game_freeze = delta_fix++ == 0;
}

void ControllerObject::room_start() {}
void ControllerObject::begin_step() {}
void ControllerObject::end_step() {}
void ControllerObject::room_end() {}

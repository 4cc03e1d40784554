#include "level/globals_level.h"
#include "newcore/game_controller.h"
#include "runtime/room.h"

namespace {

void begin_test_room(double camera_x, double camera_y) {
  global::sequence_enabled = false;  // whoever left a level in the middle of a scene can act again
  new_core().camera.set_initial_position(camera_x, camera_y);
}

}  // namespace

ROOM_CREATION(rm_newcore_test) { begin_test_room(240, 260); }
ROOM_CREATION(rm_changelevel_test) { begin_test_room(225, 408); }

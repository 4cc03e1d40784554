#pragma once

#include "core/preferences.h"
#include "core/program/gamecontroller_object.h"
#include "newcore/character/material_object.h"
#include "runtime/quiet_machine.h"
#include "runtime/room.h"

// A room of the new core that is all floor.
inline void begin_on_floor(double width, double height) {
  begin_in_empty_room();
  room::resize(width, height);
  global::config_newcore_test = true;
  create<GamecontrollerObject>(0, 0);
  MaterialObject& floor = create<MaterialObject>(0, 0);
  floor.image_xscale = width / 32;
  floor.image_yscale = height / 32;
}

inline void end_on_floor() {
  program::finish();
  global::config_newcore_test = false;
}

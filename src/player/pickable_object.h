#pragma once

#include <string>

#include "level/placement_flags.h"
#include "runtime/instances.h"

// Whatever the player can pick up.
class PickableObject : public Instance {
  OBJECT(PickableObject, "obj_pickable", Instance)
  VARIABLE(std::string, e_name, "")
  VARIABLE(std::string, e_tag, "")
  VARIABLE(std::string, e_target, "")  // activated when it is taken or removed in play
  VARIABLE(bool, e_allowplayer, true)  // the player may take it
  VARIABLE(bool, e_auto_pickup, false)  // taken on touch, without the use key
  PLACEMENT_FLAGS
};

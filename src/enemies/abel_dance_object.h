#pragma once

#include "core/cursor_name.h"
#include "runtime/instances.h"

// Abel dances. Join him, and it is a party.
class AbelDanceObject : public Instance {
  OBJECT(AbelDanceObject, "obj_abel_dance", Instance)
  CURSOR_NAME(24)
  VARIABLE(bool, used, false)
  VARIABLE(bool, rave, false)
  VARIABLE(double, timer, 0)
  VARIABLE_NOT_SAVED(int, interaction_type, 0)  // the sign above it
};

#pragma once

#include "core/cursor_name.h"
#include "world/props/interact_usable_object.h"

// A gas stove. Who plays with its knobs long enough blows it up.
class InteractPlitaObject : public InteractUsableObject {
  OBJECT(InteractPlitaObject, "obj_interact_plita", InteractUsableObject)
  CURSOR_NAME(51)
  VARIABLE(int, plita_state, 0)  // 4, 6, 8, 10: a burner is turned on; 12: it has exploded
  VARIABLE(bool, plita_activated, false)  // the burner burns
};

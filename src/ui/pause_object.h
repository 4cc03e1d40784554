#pragma once

#include "runtime/instances.h"

// The pause menu.
class PauseObject : public Instance {
  OBJECT(PauseObject, "obj_pause", Instance)
  VARIABLE(bool, game_paused, false)
};

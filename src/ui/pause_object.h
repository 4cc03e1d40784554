#pragma once

#include "level/one_of_a_kind.h"
#include "runtime/instances.h"

// The pause menu.
class PauseObject : public Instance {
  OBJECT(PauseObject, "obj_pause", Instance)
  VARIABLE(bool, game_paused, false)

  void created() override { leaves_as_second(*this); }
};

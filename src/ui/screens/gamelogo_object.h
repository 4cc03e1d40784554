#pragma once

#include "core/game_logo.h"
#include "runtime/instances.h"

// Shows the game's logo as the level begins.
class GamelogoObject : public Instance {
  OBJECT(GamelogoObject, "obj_gamelogo", Instance)

  void end_step() override {
    game_logo().start();
    destroy();
  }
};

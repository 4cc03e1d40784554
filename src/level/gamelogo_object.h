#pragma once

#include "level/game_logo.h"
#include "runtime/instances.h"

// Shows the game's logo over the beginning of a level.
class GamelogoObject : public Instance {
  OBJECT(GamelogoObject, "obj_gamelogo", Instance)

  void end_step() override {
    game_logo().start();
    destroy();
  }
};

#pragma once

#include "core/of_the_moment.h"
#include "level/game_logo.h"
#include "runtime/instances.h"

// Shows the game's logo over the beginning of a level.
class GamelogoObject : public Instance {
  OBJECT(GamelogoObject, "obj_gamelogo", Instance)
  OF_THE_MOMENT

  void end_step() override {
    game_logo().start();
    destroy();
  }
};

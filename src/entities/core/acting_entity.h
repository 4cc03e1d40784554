#pragma once

#include "core/globals_game.h"
#include "entities/entity_object.h"

// Does something at once whenever it is activated. A class for its kinds to share, not an object type of its own.
class ActingEntity : public EntityObject {
 public:
  void step() override {
    if (!global::game_freeze) obey_request();
  }
};

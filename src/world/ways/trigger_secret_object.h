#pragma once

#include "world/ways/legacy_trigger_object.h"
#include "world/ways/secret.h"

// A secret place. Finding it counts, and is rewarded.
class TriggerSecretObject : public LegacyTriggerObject {
  OBJECT(TriggerSecretObject, "obj_trigger_secret", LegacyTriggerObject)
  VARIABLE(bool, got_by_player, false)  // maps may give it away
  VARIABLE_NOT_SAVED(bool, level_end_block, false)  // it still counts when it goes

  void created() override { secret_comes(); }
  void step() override {
    if (got_by_player) secret_found(*this);
  }
  void room_end() override { level_end_block = true; }
  void clean_up() override { secret_leaves(got_by_player || level_end_block); }

  COLLISION("obj_Player", touch_player);
};

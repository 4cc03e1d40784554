#pragma once

#include "world/ways/legacy_trigger_object.h"

// A secret place. Finding it counts, and is rewarded.
class TriggerSecretObject : public LegacyTriggerObject {
  OBJECT(TriggerSecretObject, "obj_trigger_secret", LegacyTriggerObject)
  VARIABLE_NOT_SAVED(bool, got_by_player, false)  // maps may give it away

  void created() override;
  void step() override;
  void clean_up() override;

  void secret_set();

  COLLISION("obj_Player", touch_player);
};

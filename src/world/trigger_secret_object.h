#pragma once

#include "world/legacy_trigger_object.h"

// A secret place. Finding it counts.
class TriggerSecretObject : public LegacyTriggerObject {
  OBJECT(TriggerSecretObject, "obj_trigger_secret", LegacyTriggerObject)
};

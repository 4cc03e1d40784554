#pragma once

#include "world/legacy_trigger_object.h"

// Pushes whoever stands in it.
class TriggerPushObject : public LegacyTriggerObject {
  OBJECT(TriggerPushObject, "obj_trigger_push", LegacyTriggerObject)
};

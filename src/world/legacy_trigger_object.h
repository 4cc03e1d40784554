#pragma once

#include "runtime/instances.h"

// A zone that the player sets off by entering it.
class LegacyTriggerObject : public Instance {
  OBJECT(LegacyTriggerObject, "obj_legacy_trigger", Instance)
};

#pragma once

#include "level/placement_flags.h"
#include "runtime/instances.h"

// A place where the game saves by itself.
class TriggerAutosaveObject : public Instance {
  OBJECT(TriggerAutosaveObject, "obj_trigger_autosave", Instance)
  PLACEMENT_FLAGS

  void begin_step() override { flags_check(*this); }
};

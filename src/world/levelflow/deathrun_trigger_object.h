#pragma once

#include "level/globals_gamemode.h"
#include "world/levelflow/changelevel_object.h"

// The end of a lap through all levels, and the beginning of the next.
class DeathrunTriggerObject : public ChangelevelObject {
  OBJECT(DeathrunTriggerObject, "obj_deathrunTrigger", ChangelevelObject)

 protected:
  void leave_level() override {
    ++global::gamemode_deathrun;
    Super::leave_level();
  }
};

#pragma once

#include <utility>

#include "level/placement_flags.h"
#include "runtime/instances.h"

// A snowman that minds the season.
class MonsterSnowmanObject : public Instance {
  OBJECT(MonsterSnowmanObject, "obj_monster_snowman", Instance)
  PLACEMENT_FLAGS

  void begin_step() override {
    if (!std::exchange(flags_checked_, true)) flags_check(*this);
  }

 private:
  bool flags_checked_ = false;
};

#pragma once

#include "level/placement_flags.h"
#include "runtime/instances.h"

// A snowman that minds the season.
class MonsterSnowmanObject : public Instance {
  OBJECT(MonsterSnowmanObject, "obj_monster_snowman", Instance)
  PLACEMENT_FLAGS
};

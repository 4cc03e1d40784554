#pragma once

#include "runtime/instances.h"

// A small thing that hops, squeaks and swallows.
class MonsterSpawnClaudiaObject : public Instance {
  OBJECT(MonsterSpawnClaudiaObject, "obj_monster_spawn_claudia", Instance)
};

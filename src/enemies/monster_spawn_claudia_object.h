#pragma once

#include "enemies/enemy_base_object.h"
#include "player/pickable_object.h"

// A small thing that hops, squeaks and swallows.
class MonsterSpawnClaudiaObject : public EnemyBaseObject {
  OBJECT(MonsterSpawnClaudiaObject, "obj_monster_spawn_claudia", EnemyBaseObject)
  VARIABLE(ListRef, swallowed_objects, std::make_shared<List>())  // records of their types and variables

  void kill() {}
  void swallow(PickableObject&) {}
};

#pragma once

#include "core/cursor_name.h"
#include "enemies/enemy_object.h"

// Walks the halls and strikes with its claws.
class MonsterWanderingObject : public EnemyObject {
  OBJECT(MonsterWanderingObject, "obj_monster_wandering", EnemyObject)
  CURSOR_NAME(14)
  MonsterWanderingObject() : Super(monster_kinds::wandering) {}
};

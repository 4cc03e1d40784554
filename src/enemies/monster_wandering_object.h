#pragma once

#include "enemies/enemy_object.h"

// Walks the halls and strikes with its claws.
class MonsterWanderingObject : public EnemyObject {
  OBJECT(MonsterWanderingObject, "obj_monster_wandering", EnemyObject)
  MonsterWanderingObject() : Super(monster_kinds::wandering) {}
};

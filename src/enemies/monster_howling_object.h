#pragma once

#include "enemies/enemy_flying_object.h"

// Flies and spits slime.
class MonsterHowlingObject : public EnemyFlyingObject {
  OBJECT(MonsterHowlingObject, "obj_monster_howling", EnemyFlyingObject)
  MonsterHowlingObject() : Super(monster_kinds::howling) {}
};

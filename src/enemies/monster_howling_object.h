#pragma once

#include "core/cursor_name.h"
#include "enemies/enemy_flying_object.h"

// Flies and spits slime.
class MonsterHowlingObject : public EnemyFlyingObject {
  OBJECT(MonsterHowlingObject, "obj_monster_howling", EnemyFlyingObject)
  CURSOR_NAME(15)
  MonsterHowlingObject() : Super(monster_kinds::howling) {}
};

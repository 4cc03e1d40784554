#pragma once

#include "enemies/enemy_base_object.h"

// The one that comes with the lantern. Nothing stops it.
class MonsterLanternObject : public EnemyBaseObject {
  OBJECT(MonsterLanternObject, "obj_monster_lantern", EnemyBaseObject)
  VARIABLE_NOT_SAVED(double, cry_timer, 0)  // units to the next cry
  VARIABLE_NOT_SAVED(double, eyeLX, 0)  // where its eyes glow
  VARIABLE_NOT_SAVED(double, eyeLY, 0)
  VARIABLE_NOT_SAVED(double, eyeRX, 0)
  VARIABLE_NOT_SAVED(double, eyeRY, 0)
};

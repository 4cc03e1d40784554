#pragma once

#include "enemies/enemy_base_object.h"

// People of the story. What they do is their `current_state`.
class NPCObject : public EnemyBaseObject {
  OBJECT(NPCObject, "obj_NPC", EnemyBaseObject)
};

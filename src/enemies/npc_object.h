#pragma once

#include "enemies/enemy_base_object.h"

// People of the story.
class NPCObject : public EnemyBaseObject {
  OBJECT(NPCObject, "obj_NPC", EnemyBaseObject)
};

#pragma once

#include "core/cursor_name.h"
#include "enemies/npc_object.h"

// Abel, whom the player meets on the way.
class AbelObject : public NPCObject {
  OBJECT(AbelObject, "obj_abel", NPCObject)
  CURSOR_NAME(24)
};

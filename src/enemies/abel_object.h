#pragma once

#include "core/cursor_name.h"
#include "enemies/npc_object.h"

// Abel, whom the player meets on the way.
class AbelObject : public NPCObject {
  OBJECT(AbelObject, "obj_abel", NPCObject)
  CURSOR_NAME(24)

  void created() override;

  COLLISION("obj_Player", touch_player);
  // He is seen in front of what he sits on.
  COLLISION("obj_cycler_diningChairF", touch_chair) { depth = other.depth - 1; }
  COLLISION("obj_illusionary_pillowA", touch_pillow) { depth = other.depth - 1; }

 protected:
  void award(Kill kill) override;
};

// Abel after the fight.
class AbelWoundedObject : public AbelObject {
  OBJECT(AbelWoundedObject, "obj_abel_wounded", AbelObject)

  void created() override;
};

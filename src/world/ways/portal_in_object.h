#pragma once

#include "core/cursor_name.h"
#include "world/ways/portal_out_object.h"

// Where a portal is entered. One without an exit works once, and leads nowhere.
class PortalInObject : public WhirlingPortal {
  OBJECT(PortalInObject, "obj_portalIn", CyclerObject)
  CURSOR_NAME(161)
  VARIABLE(std::string, e_target, "")  // the name of the exit

  COLLISION("obj_Player", touch_player);
  COLLISION("obj_enemy_base", touch_creature);

 private:
  template <class Creature>
  void teleportation_start(Creature& mover);
};

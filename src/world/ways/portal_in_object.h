#pragma once

#include <utility>

#include "core/cursor_name.h"
#include "enemies/enemy_base_object.h"
#include "player/player_object.h"
#include "runtime/sound.h"
#include "world/ways/portal_flash.h"
#include "world/ways/portal_out_object.h"
#include "world/ways/put_elsewhere.h"

// Where a portal is entered. One without an exit works once, and leads nowhere.
class PortalInObject : public WhirlingPortal {
  OBJECT(PortalInObject, "obj_portalIn", CyclerObject)
  CURSOR_NAME(161)
  VARIABLE(std::string, e_target, "")  // the name of the exit

  COLLISION("obj_Player", touch_player) { teleportation_start(static_cast<PlayerObject&>(other)); }

  COLLISION("obj_enemy_base", touch_creature) {
    teleportation_start(static_cast<EnemyBaseObject&>(other));
  }

 private:
  template <class Creature>
  void teleportation_start(Creature& mover) {
    if (e_target.empty()) return;
    const std::string target = std::exchange(e_target, "");
    const Instance* exit = this;
    for (const PortalOutObject& portal : all<PortalOutObject>())
      if (portal.e_name == target) exit = &portal;
    sound::play(sound_of_portals());
    portal_flash(x, y);
    put_elsewhere(mover, exit->x, exit->y);
    portal_flash(mover.x, mover.y);
    if (exit != this) e_target = target;
  }
};

#include "world/ways/portal_in_object.h"

#include <utility>

#include "enemies/enemy_base_object.h"
#include "player/player_object.h"
#include "runtime/sound.h"
#include "world/ways/portal_flash.h"
#include "world/ways/put_elsewhere.h"

void PortalInObject::touch_player(Instance& player) { teleportation_start(static_cast<PlayerObject&>(player)); }
void PortalInObject::touch_creature(Instance& creature) {
  teleportation_start(static_cast<EnemyBaseObject&>(creature));
}

template <class Creature>
void PortalInObject::teleportation_start(Creature& mover) {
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

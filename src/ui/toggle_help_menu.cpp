#include "ui/toggle_help_menu.h"

#include "console/dev_gameconsole_object.h"
#include "core/game_centre.h"
#include "player/combat_system_object.h"
#include "ui/helpmenu_object.h"

void toggle_help_menu() {
  if (HelpmenuObject* open = first<HelpmenuObject>()) {
    open->destroy();
    return;
  }
  if (exists<DevGameconsoleObject>()) return;
  for (CombatSystemObject& weapons : all<CombatSystemObject>()) weapons.abort_charges();
  const Instance& centre = *game_centre();
  create<HelpmenuObject>(centre.x, centre.y, centre.depth);
}

#include "console/console_keys.h"

#include "console/console.h"
#include "console/dev_gameconsole_object.h"
#include "console/globals_console.h"
#include "console/repeat_last_command.h"
#include "core/program/gamecontroller_object.h"
#include "player/combat_system_object.h"
#include "runtime/keyboard.h"
#include "runtime/pointer.h"
#include "runtime/room.h"
#include "ui/helpmenu_object.h"

void answer_console_keys() {
  const GamecontrollerObject& controller = *gamecontroller();
  if (exists<HelpmenuObject>() || exists<DevGameconsoleObject>() || controller.wrap_progress ||
      room::current() == Room("rm_loading"))
    return;
  const bool opens = keyboard::pressed(key::backquote) || keyboard::pressed(key::f3);
  const bool repeats = opens ? keyboard::held(key::alt) : mouse::pressed(mouse::side1);
  if (repeats && global::quick_last_command_enabled) {
    repeat_last_command();
  } else if (opens) {
    for (CombatSystemObject& weapons : all<CombatSystemObject>()) {
      weapons.abort_teleportation();
      weapons.abort_attack();
    }
    open_console({controller.x, controller.y, controller.depth});
  }
}

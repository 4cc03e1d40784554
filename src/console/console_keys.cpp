#include "console/console_keys.h"

#include "console/dev_gameconsole_object.h"
#include "console/globals_console.h"
#include "console/repeat_last_command.h"
#include "core/console.h"
#include "core/game_centre.h"
#include "core/screens.h"
#include "player/combat_system_object.h"
#include "runtime/keyboard.h"
#include "runtime/pointer.h"
#include "runtime/room.h"

void answer_console_keys() {
  if (is_up(Screen::help) || exists<DevGameconsoleObject>() || is_picture_taken() ||
      room::current() == Room("rm_loading"))
    return;
  const bool opens = (keyboard::pressed(key::backquote) && !takes_letters()) ||
                     (keyboard::pressed(key::f3) && !keyboard::held(key::control));
  const bool repeats = opens ? keyboard::held(key::alt) : mouse::pressed(mouse::side1);
  if (repeats && global::quick_last_command_enabled) {
    repeat_last_command();
  } else if (opens) {
    for (CombatSystemObject& weapons : all<CombatSystemObject>()) weapons.abort_charges();
    open_console();
  }
}

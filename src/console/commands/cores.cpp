#include "console/console_command.h"
#include "console/leave_room.h"
#include "core/display.h"
#include "core/preferences.h"
#include "level/room_changes.h"

// Between the game that players know and its new core.

namespace {

void choose_core(bool is_new) {
  global::config_newcore_test = is_new;
  config_save_core();
  global::window_centrify = true;  // the cores' windows differ in size
}

bool enter_new_core(ConsoleLine&) {
  choose_core(true);
  return leave_as_wished("rm_newcore_test");
}

bool leave_new_core(ConsoleLine&) {
  choose_core(false);
  suppress_room_goto("rm_menu_main");
  return true;
}

const ConsoleCommands cores_commands{{
    {.words = {"new game core", "ngc", "core"}, .run = enter_new_core},
    {.words = {"uncore"}, .run = leave_new_core},
}};

}  // namespace

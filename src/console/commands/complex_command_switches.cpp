#include "console/complex_commands.h"
#include "console/console_command.h"
#include "console/globals_console.h"
#include "core/globals_game.h"
#include "core/message_box.h"
#include "runtime/dialog.h"

using namespace global;

namespace {

constexpr char warning_of_the_first_time[] =
    "Enabling \"complex commands\" ...\n\nBe aware that these commands are for debugging/fun purposes only!\n\n"
    "It is highly recommended that you avoid using of them in a regular playing session, since many aspects of the "
    "game could easily be broken.\n"
    "Again - this is a powerful tool, it can change entire levels or even the behaviour of the game, so use it "
    "wisely and try not to confuse yourself.\n\n"
    "Also, ability to get any achievements and steam stats will be disabled until you close the game.\n"
    "Be creative, your stats won't be affected.";

bool enable_for_maps(ConsoleLine& line) {
  if (line.typed()) {
    show_message_smart("You can't use this command manually. It is intended for Entity Console (ent_console).");
    return false;
  }
  if (console_complex_commands_enabled_not_manually) {
    debug::log("\"level complex commands\" are already enabled !");
    return true;
  }
  console_complex_commands_enabled_not_manually = true;
  enable_complex_commands("com_com_init_by_level");
  return true;
}

// A map's script may do it, too, and then serves the player with it.
bool enable_for_player(ConsoleLine&) {
  const bool again = console_complex_commands_enabled;
  show_message_smart(again ? "Refreshing cache of \"complex commands\" ... If you want to disable them please close "
                             "the game."
                           : warning_of_the_first_time);
  console_complex_commands_enabled = game_disable_achievements = true;
  enable_complex_commands(again ? "com_com_refresh_mamual" : "com_com_init_manual");
  return true;
}

const ConsoleCommands complex_command_switches_commands{{
    {.words = {"level enable complex commands", "level complex commands", "l en com com", "l com com",
               "level sv_cheats", "level sv_cheats true", "level sv_cheats 1"},
     .run = enable_for_maps},
    {.words = {"enable complex commands", "complex commands", "en com com", "com com", "sv_cheats", "sv_cheats true",
               "sv_cheats 1"},
     .run = enable_for_player},
}};

}  // namespace

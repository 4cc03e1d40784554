#include "console/console_line.h"

#include <algorithm>

#include "console/arguments.h"
#include "console/complex_commands.h"
#include "console/console_command.h"
#include "console/dev_gameconsole_object.h"
#include "console/globals_console.h"
#include "core/lower_case.h"
#include "core/message_box.h"
#include "level/globals_gamemode.h"
#include "runtime/characters.h"

using namespace global;

namespace {

// Long lines may have many arguments, and the game remembers how many.
void expect_arguments(const std::string& line) {
  console_max_arguments = std::max(console_max_arguments, 10);
  while (count_characters(line) > 2 * console_max_arguments) console_max_arguments *= 2;
}

void take_arguments_off(ConsoleLine& line) {
  std::optional<CutLine> cut = parse_potential_command_args(line.word);
  if (!console_complex_commands_enabled && !console_complex_commands_enabled_not_manually) {
    if (cut) show_message_smart(warning_of_complex_commands(line));
    return;
  }
  expect_arguments(line.word);
  if (!cut) return;
  line.word = std::move(cut->word);
  line.arguments = std::move(cut->arguments);
}

bool run(const ConsoleCommand& command, ConsoleLine& line) {
  if (!command.help.empty()) {
    if (!complex_commands_serve(line)) return false;
    const bool acts = command.acts_without_arguments && line.argument(0).empty();
    if (!acts && answers_call_for_help(line, command.help)) return true;
  }
  if (command.arcade_only && !gamemode_arcade) {
    show_message_smart("Command \"" + line.word + "\" not available in story mode!");
    return false;
  }
  if (!command.run(line)) return false;
  if (command.cheat == Cheat::marks) line.console.console_cheat_set();
  return true;
}

}  // namespace

const std::string& ConsoleLine::argument(std::size_t place) const {
  static const std::string none;
  return place < arguments.size() ? arguments[place] : none;
}

std::string ConsoleLine::assets_of_script() const { return "%/" + console.script_assets_folder; }

bool ConsoleLine::typed() const { return !console.console_invoked_not_manually; }

bool interpret(DevGameconsoleObject& console) {
  if (console.name.empty()) return false;
  ConsoleLine line{console, console.name, console.lowering_command ? lower_case(console.name) : console.name, {""}};
  if (!console.console_momental_command_execution) console_command_list->emplace_back(line.word);
  last_console_command = line.word;
  // Or it would spawn something called "claudia".
  if (line.word == "spawn claudia head") line.word = "make claudia spawn";
  take_arguments_off(line);
  const ConsoleCommand* command = command_called(line.word);
  return command && run(*command, line);
}

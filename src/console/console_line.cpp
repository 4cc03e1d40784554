#include "console/console_line.h"

#include <algorithm>
#include <cctype>

#include "console/arguments.h"
#include "console/complex_commands.h"
#include "console/console_command.h"
#include "console/globals_console.h"
#include "core/game_centre.h"
#include "core/lower_case.h"
#include "core/message_box.h"
#include "entities/observers.h"
#include "level/globals_achievements.h"
#include "level/globals_gamemode.h"
#include "level/spawn_score.h"
#include "player/player_object.h"
#include "runtime/characters.h"

using namespace global;

namespace {

// Long lines may have many arguments, and the game remembers how many.
void expect_arguments(const std::string& line) {
  console_max_arguments = std::max(console_max_arguments, 10);
  while (count_characters(line) > 2.0 * console_max_arguments) console_max_arguments *= 2;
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
  if (command.cheat == Cheat::marks) line.mark_cheat();
  return true;
}

// Blank lines, and what begins with a mark: "# the lights go out", "// the lights go out".
bool is_note(std::string_view line) {
  const std::size_t begin = line.find_first_not_of(" \t");
  return begin == std::string_view::npos || std::ispunct(static_cast<unsigned char>(line[begin]));
}

}  // namespace

const std::string& ConsoleLine::argument(std::size_t place) const {
  static const std::string none;
  return place < arguments.size() ? arguments[place] : none;
}

std::string ConsoleLine::assets_of_script() const { return "%/" + origin.assets_folder; }

void ConsoleLine::mark_cheat() const {
  constexpr double cheats_cost = -6666;
  if (!origin.marks_cheats) return;
  observers_act_to(GameEvent::cheats_used);
  achiev_stat_Cheated = true;
  if (const PlayerObject* player = first<PlayerObject>())
    spawn_score(*player, cheats_cost);
  else if (const Instance* centre = game_centre())
    spawn_score(*centre, cheats_cost);
}

bool interpret(std::string_view text, const ConsoleOrigin& origin) {
  if (text.empty()) return false;
  const std::string received(text);
  ConsoleLine line{origin, received, origin.in_window ? lower_case(received) : received, {""}};
  if (origin.in_window) console_command_list->emplace_back(line.word);
  last_console_command = line.word;
  // Or it would spawn something called "claudia".
  if (line.word == "spawn claudia head") line.word = "make claudia spawn";
  take_arguments_off(line);
  const ConsoleCommand* command = command_called(line.word);
  // Nobody hears a map's script fail.
  if (!command && !line.typed() && !is_note(received) && !parse_potential_command_args(received))
    report_recoverable_fault("WARNING! There is no console command \"" + received + "\".");
  return command && run(*command, line);
}

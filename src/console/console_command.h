#pragma once

#include <string_view>
#include <vector>

#include "console/console_line.h"

// A command of the console. Each file in commands/ has a table of them, named for the file:
//
//   const ConsoleCommands cheats_commands{{
//       {.words = {"god", "iddqd"}, .cheat = Cheat::marks, .run = god},
//   }};
enum class Cheat { none, marks, by_itself };  // `marks`: the game counts as cheated once the command has succeeded

struct ConsoleCommand {
  std::vector<std::string_view> words;
  // Only commands with arguments have a help. They serve nobody before somebody has switched them on. {0} stands for
  // the word that called.
  std::string_view help = {};
  bool acts_without_arguments = false;  // and doesn't show its help then
  bool checks_by_itself = false;        // takes arguments, but asks for neither of the above
  bool arcade_only = false;             // refused in the story
  Cheat cheat = Cheat::none;
  bool (*run)(ConsoleLine& line);  // false when it fails

  bool takes_arguments() const { return !help.empty() || checks_by_itself; }
};

// For commands that can't fail: .run = just<config_load>
template <void (*action)()>
bool just(ConsoleLine&) {
  action();
  return true;
}

// Each word calls one command. A second one that claims it is never called by it: the tests find such words, no player
// should.
class ConsoleCommands {
 public:
  explicit ConsoleCommands(std::vector<ConsoleCommand> commands);
};

const ConsoleCommand* command_called(std::string_view word);  // null when there is none
const std::vector<std::string_view>& contested_words();

#include "console/console_command.h"

#include <list>
#include <unordered_map>

namespace {

struct Register {
  std::list<std::vector<ConsoleCommand>> tables;
  std::unordered_map<std::string_view, const ConsoleCommand*> by_word;
  std::vector<std::string_view> contested;
};

Register& commands() {
  static Register commands;
  return commands;
}

}  // namespace

ConsoleCommands::ConsoleCommands(std::vector<ConsoleCommand> table) {
  commands().tables.push_back(std::move(table));
  for (const ConsoleCommand& command : commands().tables.back())
    for (const std::string_view word : command.words)
      if (!commands().by_word.emplace(word, &command).second) commands().contested.push_back(word);
}

const ConsoleCommand* command_called(std::string_view word) {
  const auto found = commands().by_word.find(word);
  return found == commands().by_word.end() ? nullptr : found->second;
}

const std::vector<std::string_view>& contested_words() { return commands().contested; }

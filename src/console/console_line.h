#pragma once

#include <string>
#include <vector>

#include "core/console.h"

// A line on its way to the command that it calls.
struct ConsoleLine {
  const ConsoleOrigin& origin;
  std::string received;                // as it was typed or written
  std::string word;                    // the command's, without its arguments
  std::vector<std::string> arguments;  // one at least

  // Counted from 0; "" behind the last.
  const std::string& argument(std::size_t place) const;
  bool typed() const { return origin.typed; }
  std::string assets_of_script() const;  // the folder that scripts mean by "?/"
  void mark_cheat() const;               // the game is marked as cheated, as far as this line may
};

// Finds the command and runs it. False when it fails.
bool interpret(std::string_view text, const ConsoleOrigin& origin);

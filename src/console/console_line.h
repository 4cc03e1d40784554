#pragma once

#include <string>
#include <vector>

class DevGameconsoleObject;

// A line on its way to the command that it calls.
struct ConsoleLine {
  DevGameconsoleObject& console;
  std::string received;                // as it was typed or written
  std::string word;                    // the command's, without its arguments
  std::vector<std::string> arguments;  // one at least

  // Counted from 0; "" behind the last.
  const std::string& argument(std::size_t place) const;
  bool typed() const;  // and not sent by a map, a script or the game
  std::string assets_of_script() const;  // the folder that scripts mean by "?/"
};

// Carries out the line of a console. False when it fails.
bool interpret(DevGameconsoleObject& console);

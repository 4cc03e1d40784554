#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

// A line that begins with the word of a command that takes arguments. A blank parts them, also from nothing; a
// backslash before a blank keeps it.
struct CutLine {
  std::string word;
  std::vector<std::string> arguments;
};
std::optional<CutLine> parse_potential_command_args(std::string_view line);

#include "console/arguments.h"

#include "console/console_command.h"

namespace {

std::vector<std::string> cut(std::string_view text) {
  std::vector<std::string> pieces(1);
  for (std::size_t at = 0; at < text.size(); ++at) {
    if (text.substr(at).starts_with("\\ "))
      pieces.back() += text[++at];
    else if (text[at] == ' ')
      pieces.emplace_back();
    else
      pieces.back() += text[at];
  }
  return pieces;
}

}  // namespace

std::optional<CutLine> parse_potential_command_args(std::string_view line) {
  for (std::size_t blank = line.find(' '); blank != std::string_view::npos; blank = line.find(' ', blank + 1)) {
    const std::string_view word = line.substr(0, blank);
    if (const ConsoleCommand* command = command_called(word); command && command->takes_arguments())
      return CutLine{std::string(word), cut(line.substr(blank + 1))};
  }
  return {};
}

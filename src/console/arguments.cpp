#include "console/arguments.h"

namespace {

// The first that a line begins with takes it.
constexpr std::string_view words_with_arguments[] = {
    "sprite save", "global set", "g set", "global get", "g get", "spawn", "sp", "summon", "sm", "teleport", "tp",
    "destroy", "dst", "delete", "dlt", "activate", "act", "chaos", "discord", "shuffle", "replace", "rp", "change",
    "ch", "loottable", "loot table", "inject", "injection", "run scripts", "run script", "log", "logv",
};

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

std::optional<CutLine> cut_arguments(std::string_view line) {
  for (const std::string_view word : words_with_arguments)
    if (line.starts_with(word) && line.substr(word.size()).starts_with(' '))
      return CutLine{word, cut(line.substr(word.size() + 1))};
  return {};
}

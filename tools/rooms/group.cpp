/*
 * Keeps a named block of plan lines and, for each placing, gives out a copy with the placeholders
 * filled in.
 */
#include "group.h"

#include <algorithm>
#include <map>
#include <stdexcept>

namespace {

// Splits at the first "=". "a=" has an empty value, which still counts as a usual one, while a
// bare "a" has none and must be given.
std::pair<std::string, std::optional<std::string>> named_value(const std::string& word) {
  const std::size_t equals = word.find('=');
  if (equals == std::string::npos) return {word, std::nullopt};
  return {word.substr(0, equals), word.substr(equals + 1)};
}

}  // namespace

Group::Group(const Statement& definition) : block_(definition.block), first_line_(definition.line + 1) {
  for (std::size_t i = 2; i < definition.words.size(); ++i) words_.push_back(named_value(definition.words[i]));
}

std::vector<Statement> Group::lines(const Statement& placed) const {
  std::map<std::string, std::string> values;
  auto next = words_.begin();
  for (std::size_t i = 3; i < placed.words.size(); ++i) {
    const auto [name, value] = named_value(placed.words[i]);
    const bool known = std::ranges::any_of(words_, [&](const auto& word) { return word.first == name; });
    // "x=y" with an unknown x isn't a named value: it is taken whole, as the next value in order.
    if (value && known) {
      values[name] = *value;
    } else if (next == words_.end()) {
      throw std::runtime_error(placed.words[0] + " doesn't know what to do with " + placed.words[i]);
    } else {
      // With the words "a b=2", a placing that ends in "7" gives a=7, and b keeps its usual 2.
      values[next++->first] = placed.words[i];
    }
  }
  for (const auto& [name, usual] : words_) {
    if (!usual && !values.contains(name)) throw std::runtime_error(placed.words[0] + " needs its " + name);
    // Leaves a value that the placing gave untouched.
    if (usual) values.try_emplace(name, *usual);
  }
  const auto fill_in = [&](std::string& text) {
    for (const auto& [name, value] : values)
      for (std::size_t at; (at = text.find("{" + name + "}")) != std::string::npos;)
        text.replace(at, name.size() + 2, value);
  };
  // Read anew for each placing, so the stored block keeps its placeholders for the next one.
  std::vector<Statement> lines = read_statements(block_, first_line_);
  for (Statement& line : lines) {
    std::ranges::for_each(line.words, fill_in);
    std::ranges::for_each(line.block, fill_in);
  }
  return lines;
}

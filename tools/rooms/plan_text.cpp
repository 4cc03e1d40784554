#include "plan_text.h"

#include <set>
#include <stdexcept>

namespace {

std::vector<std::string> words_of(const std::string& line) {
  std::vector<std::string> words;
  std::string word;
  bool quoted = false, any = false;
  for (char c : line + " ") {
    if (c == '"') {
      quoted = !quoted;
    } else if (!quoted && (c == ' ' || c == '\t')) {
      if (any) words.push_back(word);
      word.clear();
      any = false;
      continue;
    } else if (!quoted && c == '#' && !any) {
      break;
    } else {
      word += c;
    }
    any = true;
  }
  return words;
}

bool has_block(const std::string& word) {
  static const std::set<std::string> these{"drawing", "group", "container"};
  return these.contains(word);
}

}  // namespace

std::vector<Statement> read_statements(const std::vector<std::string>& lines, int first_line) {
  std::vector<Statement> statements;
  for (std::size_t i = 0; i < lines.size(); ++i) {
    const std::vector<std::string> words = words_of(lines[i]);
    if (words.empty()) continue;
    const int number = first_line + int(i);
    if (lines[i].starts_with(' ')) {
      if (statements.empty()) throw std::runtime_error("line " + std::to_string(number) + " goes on with nothing");
      std::vector<std::string>& before = statements.back().words;
      before.insert(before.end(), words.begin(), words.end());
      continue;
    }
    Statement& statement = statements.emplace_back(number, words);
    if (!has_block(words[0])) continue;
    for (int open = 1; ++i < lines.size();) {
      const std::string first = lines[i].substr(0, lines[i].find(' '));
      open += has_block(first) - (first == "end");
      if (open == 0) break;
      statement.block.push_back(lines[i]);
    }
    if (i == lines.size()) throw std::runtime_error("line " + std::to_string(number) + " has no end");
  }
  return statements;
}

bool is_number(const std::string& text) {
  return !text.empty() && text.find_first_not_of("-.0123456789") == std::string::npos && text != "-" && text != ".";
}

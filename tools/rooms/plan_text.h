#pragma once

#include <string>
#include <vector>

// One statement of a plan: its words, and the lines up to "end" where it has a block of its own.
struct Statement {
  int line = 0;
  std::vector<std::string> words;
  std::vector<std::string> block = {};
};

// A line that begins with a blank goes on with the statement above it.
std::vector<Statement> read_statements(const std::vector<std::string>& lines, int first_line = 1);
bool is_number(const std::string& text);

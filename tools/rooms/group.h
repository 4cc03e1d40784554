#pragma once

#include <optional>
#include <string>
#include <utility>
#include <vector>

#include "plan_text.h"

// Lines of a plan that belong together and are placed as one: "{word}" in them stands for what the placing line says.
class Group {
 public:
  explicit Group(const Statement& definition);  // group NAME [WORD…] [WORD=VALUE…]

  std::vector<Statement> lines(const Statement& placed) const;  // NAME X Y [VALUE…] [WORD=VALUE…]

 private:
  // With what they stand for if nothing is said.
  std::vector<std::pair<std::string, std::optional<std::string>>> words_;
  std::vector<std::string> block_;
  int first_line_;
};

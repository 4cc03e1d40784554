#pragma once

#include <stdexcept>
#include <string>
#include <vector>

// Anything that goes wrong while the game runs: a text for the player and the handlers that were running,
// innermost first ("obj_door step").
class Error : public std::runtime_error {
 public:
  explicit Error(const std::string& text);
  Error(const std::string& text, std::vector<std::string> stack);
  const std::vector<std::string>& stack() const { return stack_; }

 private:
  std::vector<std::string> stack_;
};

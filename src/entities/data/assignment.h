#pragma once

#include "entities/core/programming.h"

// One value that a programmer writes. It is left out without a target or a variable.
struct Assignment {
  const std::string& target;
  const std::string& parameter;
  const Value& value;
  const std::string& text;  // instead of the value, unless it is ""
};

inline void assign(EntityObject& programmer, const Assignment& assignment) {
  const auto& [target, parameter, value, text] = assignment;
  if (target.empty() || parameter.empty()) return;
  entity_target_programmation(programmer, target, parameter, text.empty() ? value : Value(text));
}

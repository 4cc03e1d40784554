#pragma once

#include <string_view>

#include "runtime/value.h"

class Instance;

// Position, look and motion by name. They belong to every instance and are not listed among its own variables.
struct BuiltInVariable {
  std::string_view name;
  Value (*read)(const Instance&);
  void (*write)(Instance&, const Value&);  // null: writes are ignored
};
const BuiltInVariable* built_in_variable(std::string_view name);

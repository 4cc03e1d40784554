#pragma once

#include <string_view>
#include <utility>

#include "runtime/value.h"

// Members that a saved game may lack. One that is there without a value counts as missing.
inline Value struct_get_protected(const Record& record, std::string_view key, Value otherwise) {
  const Value* found = record.find(key);
  return found && found->defined() ? *found : std::move(otherwise);
}

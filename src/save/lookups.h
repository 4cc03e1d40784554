#pragma once

#include <string_view>
#include <utility>

#include "runtime/variables.h"

// Members that a saved game may lack. One that is there without a value counts as missing.
inline Value struct_get_protected(const Record& record, std::string_view key, Value otherwise) {
  const Value* found = record.find(key);
  return found && found->defined() ? *found : std::move(otherwise);
}

// The same for variables of an instance.
inline Value minor_patch_read_instance_variable(const variables::Holder& source, std::string_view key,
                                                Value otherwise) {
  Value found = source.get(key);
  return found.defined() ? found : std::move(otherwise);
}

#pragma once

#include <string>
#include <string_view>

#include "runtime/value.h"

// Records, lists, texts, numbers, flags and nothing, as text. Reals come back bit for bit.
namespace json {
struct Result {
  Value value;
  std::string error;  // "" when all went well, else what is wrong and where
  explicit operator bool() const { return error.empty(); }
};
Result parse(std::string_view text);  // up to the first zero byte
// Assets by name, instances as -4, infinite numbers and undefined as null, broken UTF-8 replaced, no operations.
std::string write(const Value& value, bool pretty = false);
}  // namespace json

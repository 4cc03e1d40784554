#pragma once

#include <algorithm>
#include <string_view>

// One name of a list. A misspelt one doesn't compile.
template <const auto& names>
class KnownName {
 public:
  consteval KnownName(const char* name) : name_(name) {
    if (std::ranges::find(names, name_) == std::ranges::end(names)) throw "the list has no such name";
  }
  std::string_view name() const { return name_; }

 private:
  std::string_view name_;
};

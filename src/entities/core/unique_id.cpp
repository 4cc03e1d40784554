#include "entities/core/unique_id.h"

#include <algorithm>

#include "core/replace_all.h"
#include "custommap/globals_custommap.h"

std::string with_unique_id(std::string text, std::string_view id) {
  return replace_all(std::move(text), unique_id_placeholder, id);
}

std::string with_last_unique_id(std::string text) {
  return with_unique_id(std::move(text), global::prefabers_unique_id_last);
}

void make_unique_id() {
  constexpr std::size_t digits = 9;
  const std::string number = std::to_string(++global::prefabers_unique_id);
  global::prefabers_unique_id_last = std::string(digits - std::min(digits, number.size()), '0') + number;
}

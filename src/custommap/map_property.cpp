#include "custommap/map_property.h"

#include <algorithm>
#include <cctype>
#include <charconv>

#include "runtime/color.h"

Value color_in_map(std::string_view text) {
  const bool whole = text.starts_with('#') && (text.size() == 7 || text.size() == 9) &&
                     std::all_of(text.begin() + 1, text.end(), [](unsigned char digit) { return std::isxdigit(digit); });
  if (!whole) return {};
  unsigned rgb = 0;
  std::from_chars(text.data() + text.size() - 6, text.data() + text.size(), rgb, 16);
  return color::rgb(rgb >> 16, rgb >> 8 & 255, rgb & 255);
}

Value value_of_property(const Record& property) {
  const Value& value = property.get("value");
  return property.get("type").as_text() == "color" ? color_in_map(value.as_text()) : value;
}

#pragma once

#include <algorithm>
#include <string>
#include <string_view>

// Notices mark their line breaks with "#".
inline std::string with_line_breaks(std::string_view notice) {
  std::string text(notice);
  std::ranges::replace(text, '#', '\n');
  return text;
}

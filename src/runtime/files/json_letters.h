#pragma once

#include <cstddef>
#include <string_view>

// What reading and writing share.
namespace json {

// Values inside values beyond this are nobody's map or save, and would be too deep to be taken apart again.
inline constexpr std::size_t deepest = 500;

// Of a character beyond ASCII in UTF-8; 0 where the bytes make none.
inline std::size_t length_of_character(std::string_view text, std::size_t at) {
  const auto byte = [&](std::size_t i) {
    return at + i < text.size() ? static_cast<unsigned char>(text[at + i]) : 0;
  };
  const int first = byte(0);
  const std::size_t length = first >= 0xf0 ? 4 : first >= 0xe0 ? 3 : 2;
  if (first < 0xc2 || first > 0xf4) return 0;
  for (std::size_t i = 1; i < length; ++i)
    if ((byte(i) & 0xc0) != 0x80) return 0;
  const int second = byte(1);
  const bool too_long = (first == 0xe0 && second < 0xa0) || (first == 0xf0 && second < 0x90);
  const bool no_character = (first == 0xed && second >= 0xa0) || (first == 0xf4 && second >= 0x90);
  return too_long || no_character ? 0 : length;
}

// Stands for itself in a quoted text, without a further look.
inline bool is_plain(char letter) {
  const auto code = static_cast<unsigned char>(letter);
  return code >= 0x20 && code < 0x80 && code != '"' && code != '\\';
}

}  // namespace json

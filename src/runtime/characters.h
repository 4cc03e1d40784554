#pragma once

#include <cstddef>
#include <string_view>

// The character at a place of a UTF-8 text; the place moves behind it. Broken bytes read as U+FFFD, one by one.
// Precondition: the place lies within the text.
inline char32_t next_character(std::string_view text, std::size_t& at) {
  const auto byte = [&](std::size_t place) { return static_cast<unsigned char>(text[place]); };
  const unsigned first = byte(at++);
  if (first < 0x80) return first;
  const int following = first >= 0xf0 && first < 0xf8 ? 3 : first >= 0xe0 && first < 0xf0 ? 2 : first >= 0xc2 && first < 0xe0 ? 1 : 0;
  if (following == 0 || at + following > text.size()) return 0xfffd;
  char32_t character = first & (0x3f >> following);
  for (int i = 0; i < following; ++i) {
    if ((byte(at + i) & 0xc0) != 0x80) return 0xfffd;
    character = character << 6 | (byte(at + i) & 0x3f);
  }
  at += following;
  return character;
}

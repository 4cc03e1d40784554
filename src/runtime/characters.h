#pragma once

#include <cstddef>
#include <string>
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

inline std::u32string characters_of(std::string_view text) {
  std::u32string characters;
  for (std::size_t at = 0; at < text.size();) characters += next_character(text, at);
  return characters;
}

inline int count_characters(std::string_view text) {
  int count = 0;
  for (std::size_t at = 0; at < text.size(); ++count) next_character(text, at);
  return count;
}

inline std::string first_characters(int count, std::string_view text) {
  std::size_t end = 0;
  for (int i = 0; i < count && end < text.size(); ++i) next_character(text, end);
  return std::string(text.substr(0, end));
}

inline void append_character(std::string& text, char32_t character) {
  const auto following = [&](int shift) { text += static_cast<char>(0x80 | (character >> shift & 0x3f)); };
  if (character < 0x80) {
    text += static_cast<char>(character);
  } else if (character < 0x800) {
    text += static_cast<char>(0xc0 | character >> 6);
    following(0);
  } else if (character < 0x10000) {
    text += static_cast<char>(0xe0 | character >> 12);
    following(6), following(0);
  } else {
    text += static_cast<char>(0xf0 | character >> 18);
    following(12), following(6), following(0);
  }
}

inline std::string text_of(std::u32string_view characters) {
  std::string text;
  for (const char32_t character : characters) append_character(text, character);
  return text;
}

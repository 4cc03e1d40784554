#pragma once
#include <string>
#include <string_view>

#include "../../src/text/printable_symbols.h"

// The letters of a text in UTF-8
inline std::u32string decoded(std::string_view text) {
  std::u32string result;
  for (std::size_t i = 0; i < text.size();) {
    unsigned char lead = static_cast<unsigned char>(text[i++]);
    int more = lead < 0x80 ? 0 : lead < 0xe0 ? 1 : lead < 0xf0 ? 2 : 3;
    char32_t letter = more == 0 ? lead : lead & (0x3f >> more);
    while (more-- > 0) letter = letter << 6 | (static_cast<unsigned char>(text[i++]) & 0x3f);
    result += letter;
  }
  return result;
}

// The frames of the three text fonts stand in the order by which the game draws its texts.
inline const std::u32string glyph_order = decoded(text::PRINTABLE_SYMBOLS);

#pragma once

#include <string>

namespace text {

// What the general font can draw, in the order of its pictures: whole blocks of Latin, Greek and Cyrillic. Some
// characters stand there twice, and accents that need a letter to stand on bring a dotted circle.
inline std::u32string general_symbols() {
  std::u32string symbols;
  const auto block = [&](char32_t first, char32_t last, std::u32string_view without = U"") {
    for (char32_t symbol = first; symbol <= last; ++symbol)
      if (without.find(symbol) == std::u32string_view::npos) symbols += symbol;
  };
  block(0x20, 0x7f);
  block(0xa1, 0x24f);
  block(0x250, 0x29c, U"\u0252\u0276\u028c");
  block(0x29c, 0x2af);

  const std::size_t greek = symbols.size();
  block(0x370, 0x3ff, U"\u0378\u0379\u0380\u0381\u0382\u0383\u038b\u038d\u03a2");
  for (std::size_t i = greek; i < symbols.size(); ++i) {
    char32_t& symbol = symbols[i];
    symbol = symbol == 0x374 ? 0x2b9 : symbol == 0x37e ? U';' : symbol == 0x387 ? 0xb7 : symbol;
  }
  symbols += char32_t(0x42d);

  constexpr char32_t dotted_circle = 0x25cc;
  block(0x400, 0x482);
  for (char32_t accent = 0x483; accent <= 0x489; ++accent) {
    symbols.append(accent == 0x489 ? 2 : 1, dotted_circle);
    symbols += accent;
  }
  symbols += dotted_circle;
  block(0x48a, 0x52f);
  return symbols;
}

}  // namespace text

#include "core/fonts.h"

#include "runtime/sprites.h"
#include "text/printable_symbols.h"

void make_fonts() {
  using namespace global;
  font_classic = fonts::from_sprite("spr_fontNoctheraLT", text::PRINTABLE_SYMBOLS, true, 2);
  font_nocthera = fonts::from_sprite("spr_fontNoctheraNew", text::PRINTABLE_SYMBOLS, true, 2);
  font_mini = fonts::from_sprite("spr_fontMiniBig", text::PRINTABLE_SYMBOLS, true, 1);
}

void free_fonts() {
  for (Font* font : {&global::font_classic, &global::font_nocthera, &global::font_mini}) {
    fonts::free(*font);
    *font = Font();
  }
}

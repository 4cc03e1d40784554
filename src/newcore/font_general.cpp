/*
 * Makes one shared font on first use and hands it out until it is freed.
 */
#include "newcore/font_general.h"

#include "runtime/characters.h"
#include "runtime/sprites.h"
#include "text/general_symbols.h"

namespace {
Font font;
}

Font font_general() {
  if (!font) font = fonts::from_sprite("spr_font_general", text_of(text::general_symbols()), true, 2);
  return font;
}

void free_font_general() {
  fonts::free(font);
  // Emptied so that the next call builds the font anew.
  font = Font();
}

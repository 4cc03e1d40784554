#include "newcore/font_general.h"

#include "core/fonts.h"

Font font_general() { return global::font_classic; }
void free_font_general() {}

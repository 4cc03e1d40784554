/*
 * Draws one line of text on a strip that is cut to its width.
 */
#include "ui/menu/notice.h"

#include "core/fonts.h"
#include "runtime/draw.h"

void draw_notice(double x, double y, const std::string& text, Color color, double alpha) {
  const draw::Keep keep;
  draw::set_font(global::font_default);
  draw::set_alpha(alpha);
  draw::set_color(color == color::blue ? color::silver : color::black);
  // Measured in the font set above: a text 50 wide gets a strip from x - 4 to x + 53.
  draw::rectangle(x - 4, y - 7, x + draw::text_width(text) + 3, y + 6);
  draw::set_align(draw::Horizontal::left, draw::Vertical::middle);
  draw::set_color(color);
  draw::text(x, y, text);
}

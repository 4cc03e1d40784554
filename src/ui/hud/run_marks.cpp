#include "ui/hud/run_marks.h"

#include "core/edged_text.h"
#include "core/fonts.h"
#include "level/globals_gamemode.h"
#include "runtime/draw.h"
#include "runtime/value.h"

void draw_lap_mark(double top) {
  const std::string laps = text_of(global::gamemode_deathrun);
  constexpr double text_x = 18;
  const draw::Keep keep;
  draw::pane(0, top, text_x + draw::text_width(laps), top + 9, color::black, 0.5);
  draw::sprite("spr_deathlap", 0, 0, top + 1);
  draw::set_color(color::red);
  draw::set_align(draw::Horizontal::left, draw::Vertical::middle);
  draw::text(text_x, top + 5, laps);
}

void draw_random_run_mark(double x, double y) { draw::sprite("spr_deathlap", 1, x, y); }

void draw_random_run_text(double x, double y) {
  const draw::Keep keep;
  draw::set_font(global::font_mini);
  draw::set_color(color::yellow);
  draw_edged_text(x, y, "Random Run");
}

#include "entities/screen/display_entity.h"

#include <algorithm>
#include <cmath>

#include "core/fonts.h"
#include "core/globals_game.h"
#include "entities/core/text_files.h"
#include "runtime/draw.h"

namespace {

Font font_of(int e_text_style) {
  switch (e_text_style) {
    case 1: return global::font_mini;
    case 2: return global::font_classic;
    case 3:
    case 4: return global::font_nocthera;
    default: return global::font_default;
  }
}

}  // namespace

void DisplayEntity::end_step() {
  Super::end_step();
  if (!e_activated) return;
  if (!global::game_freeze) e_sprite.animate();
  e_temp_text = text();
}

std::string DisplayEntity::text() const {
  if (e_text_file.empty()) return e_text;
  const std::string path = entity_get_text_file(e_assets_folder, e_text_file);
  const Value line = path.empty() ? Value() : entity_get_text_line(path, e_text_line);
  return line.is_text() ? line.as_text() : e_text;
}

void DisplayEntity::draw() {
  Super::draw();
  if (e_activated && !e_display_gui) show(std::floor(x), std::floor(y));
}

ScreenPlaces DisplayEntity::screen_places() const {
  return {.kind = ScreenKind::display,
          .priority = e_draw_priority,
          .above_hud = e_activated && e_display_gui && !global::game_freeze};
}

void DisplayEntity::draw_on_screen() { show(e_display_x, e_display_y); }

void DisplayEntity::show(double middle_x, double middle_y) {
  const draw::Keep keep;
  double width = e_display_width;
  if (!e_sprite.is_shown()) {
    draw_rectangle(middle_x, middle_y);
  } else {
    e_sprite.draw(e_assets_folder, middle_x, middle_y);
    width = sprites::width(e_sprite.index());
  }
  if (e_temp_text.empty()) return;
  std::string lines = e_temp_text;
  std::ranges::replace(lines, '#', '\n');
  draw::set_font(font_of(e_text_style));
  draw::set_align(draw::Horizontal::center, draw::Vertical::middle);
  draw::set_color(e_text_col);
  draw::set_alpha(1);
  draw::text(middle_x, middle_y, lines, {.line_distance = 10, .wrap_width = width - std::floor(width / 4)});
}

void DisplayEntity::draw_rectangle(double middle_x, double middle_y) const {
  const double left = middle_x - e_display_width / 2, right = middle_x + e_display_width / 2;
  const double top = middle_y - e_display_height / 2, bottom = middle_y + e_display_height / 2;
  draw::set_color(e_display_outline ? color::black : e_sprite.color);
  draw::set_alpha(e_display_alpha);
  draw::rectangle(left, top, right, bottom);
  if (!e_display_outline) return;
  draw::set_color(e_sprite.color);
  draw::set_alpha(1);
  draw::rectangle(left, top, right, bottom, true);
}

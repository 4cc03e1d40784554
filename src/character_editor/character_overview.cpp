#include "character_editor/character_overview.h"

#include <utility>

#include "core/fonts.h"
#include "core/game_time.h"
#include "core/message_box.h"
#include "core/preferences.h"
#include "runtime/characters.h"
#include "runtime/draw.h"
#include "text/menu.h"

void LegacyCustomCharacterOverview::update_overview() {
  animation_ += 2 * frame_units();
  if (animation_ <= 30) return;
  animation_ = 0;
  image_ = (image_ + 1) % 4;
}

Position LegacyCustomCharacterOverview::draw_beside(double x, double y) const {
  constexpr int rows[] = {0, 1, 3, 2};  // front, left, back, right
  constexpr double side = 96, cell = 32;
  x += 160;
  draw::pane(x, y, x + side, y + side, color::black, 0.5);
  const int row = rows[image_];
  draw_character(character.look, nullptr,
                 {.back_view = row == 3, .part = {cell, cell * row, cell, cell}, .x = x + 32, .y = y + 8});
  return {x + 8, y + 40};
}

void LegacyCustomCharacterOverview::draw_info(double x, double y) const {
  using enum CharacterTrait;
  draw_traits(x, y, 1, {name, gender, hooves, horn, wings});
}

void LegacyCustomCharacterOverview::draw_traits(double x, double y, int line,
                                                std::initializer_list<CharacterTrait> traits) const {
  for (const CharacterTrait trait : traits) character_panel::write(x, y, line++, line_of(trait));
}

std::string LegacyCustomCharacterOverview::line_of(CharacterTrait trait) const {
  using enum text::menu::Id;
  const CharacterLook& look = character.look;
  const auto text = [](text::menu::Id id) { return std::string(text::menu_text[global::config_language][id]); };
  const auto has = [&](text::menu::Id label, int value) { return text(label) + ": " + text(value > 0 ? yes : no); };
  switch (trait) {
    case CharacterTrait::gender: return text(gender) + ": " + text(look.gender > 0 ? female : male);
    case CharacterTrait::hooves: return has(hooves, look.hooves);
    case CharacterTrait::horn: return has(horn, look.horn);
    case CharacterTrait::wings: return has(wings, look.wings);
    case CharacterTrait::mane: return has(mane, look.mane);
    case CharacterTrait::tail: return has(tail, look.tail);
    case CharacterTrait::name: break;
  }
  constexpr int longest = 21;
  const std::string line = text(name) + ": " + character.name;
  return count_characters(line) > longest ? first_characters(longest, line) + ".." : line;
}

void LegacyCustomCharacterOverview::enter() { character.reset(); }

void LegacyCustomCharacterOverview::leave() {
  if (config_player_save() || std::exchange(told_, true)) return;
  show_message_smart("ERROR! The character can't be written to \"config/nocthera_character.nchar\" .");
}

void character_panel::write(double x, double y, int line, const std::string& text, Color color) {
  const draw::Keep keep;
  draw::set_font(global::font_mini);
  draw::set_align(draw::Horizontal::left);
  draw::set_color(color);
  draw::text(x, y + line * line_height, text);
}

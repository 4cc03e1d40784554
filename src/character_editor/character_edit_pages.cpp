#include "character_editor/character_edit_pages.h"

#include "core/device_in_hand.h"
#include "core/fonts.h"
#include "runtime/draw.h"
#include "runtime/keyboard.h"
#include "runtime/sprites.h"
#include "ui/menu/menu_host_object.h"

namespace {

struct ColoredPart {
  int CharacterLook::*color;
  CharacterTrait trait;  // told while it is chosen
};
constexpr ColoredPart parts[] = {
    {&CharacterLook::body_color, CharacterTrait::gender},
    {&CharacterLook::eyes_color, CharacterTrait::gender},
    {&CharacterLook::mane_color, CharacterTrait::gender},
    {&CharacterLook::tail_color, CharacterTrait::gender},
    {&CharacterLook::hooves_color, CharacterTrait::hooves},
    {&CharacterLook::horn_color, CharacterTrait::horn},
    {&CharacterLook::wings_color, CharacterTrait::wings},
    {&CharacterLook::body_outline_color, CharacterTrait::gender},
    {&CharacterLook::eyes_outline_color, CharacterTrait::gender},
    {&CharacterLook::mane_outline_color, CharacterTrait::gender},
    {&CharacterLook::tail_outline_color, CharacterTrait::gender},
    {&CharacterLook::hooves_outline_color, CharacterTrait::hooves},
    {&CharacterLook::horn_outline_color, CharacterTrait::horn},
    {&CharacterLook::wings_outline_color, CharacterTrait::wings},
};

}  // namespace

int CharacterLook::*colored_part(int character_part) { return parts[character_part].color; }
CharacterTrait trait_of_part(int character_part) { return parts[character_part].trait; }

// The names and parts.

LegacyMenuStateCustomCharacterEditMain::LegacyMenuStateCustomCharacterEditMain(MenuHostObject& menu,
                                                                               SharedOverview overview)
    : LegacyMenuStateCustomCharacter(menu, std::move(overview)) {
  using enum text::menu::Id;
  const auto leads_to = [this](MenuPage page) { return [this, page] { open(page); }; };
  set_options({
      {.id = 0, .label = name, .execute = [this] { enable_write_mode(); }},
      {.id = 1, .label = body, .execute = leads_to(MenuPage::custom_character_edit_body)},
      {.id = 2, .label = eyes, .execute = leads_to(MenuPage::custom_character_edit_eyes)},
      {.id = 3, .label = hooves, .execute = leads_to(MenuPage::custom_character_edit_hooves)},
      {.id = 4, .label = horn, .execute = leads_to(MenuPage::custom_character_edit_horn)},
      {.id = 5, .label = wings, .execute = leads_to(MenuPage::custom_character_edit_wings)},
      {.id = 6, .label = mane, .execute = leads_to(MenuPage::custom_character_edit_mane)},
      {.id = 7, .label = tail, .execute = leads_to(MenuPage::custom_character_edit_tail)},
      {.id = 8, .label = done, .execute = [this] { handle_back_action(); }},
  });
}

void LegacyMenuStateCustomCharacterEditMain::execute_menu_option() {
  if (!write_mode) return LegacyMenuStateCustomCharacter::execute_menu_option();
  sound_play("snd_menu_select");
  disable_write_mode();
}

// A name that is still being typed as the menu closes was never given.
void LegacyMenuStateCustomCharacterEditMain::exit_state() {
  write_mode = false;
  custom_character_->character.override();
  LegacyMenuStateCustomCharacter::exit_state();
}

void LegacyMenuStateCustomCharacterEditMain::on_write_mode_enabled() {
  keyboard::set_typed(custom_character_->character.name);
}

void LegacyMenuStateCustomCharacterEditMain::on_write_mode_disabled() { custom_character_->character.name = write_text; }

void LegacyMenuStateCustomCharacterEditMain::draw_state(double x, double y) {
  LegacyMenuStateCustomCharacter::draw_state(x, y);
  if (!write_mode) return;
  const draw::Keep keep;
  draw::set_color(color::yellow);
  draw::text(x, y, Label(text::menu::name).text());
}

void LegacyMenuStateCustomCharacterEditMain::draw_panel(double x, double y) const {
  if (!write_mode) return LegacyMenuStateCustomCharacter::draw_panel(x, y);
  const std::string label = std::string(Label(text::menu::name)) + ": ";
  character_panel::write(x, y, 1, label + write_text + write_underline, color::yellow);
  character_panel::write(x, y, 1, label);
  using enum CharacterTrait;
  custom_character_->draw_traits(x, y, 2, {gender, hooves, horn, wings});
}

// Colours.

void LegacyMenuStateCustomCharacterEdit::choose_color(MenuPage page, int part) {
  static_cast<LegacyMenuStateCustomCharacterEdit&>(*instance.state.at(page)).set_character_part(part);
  open(page);
}

void LegacyMenuStateCustomCharacterEdit::draw_color_panel(double x, double y, int row) const {
  struct Hints {
    const char *copy, *paste, *type;
  };
  static constexpr Hints keys{"<C> - COPY COLOR", "<V> - PASTE COLOR", "<B> - SET RGB"};
  static constexpr Hints pad{"<LB> - COPY COLOR", "<RB> - PASTE COLOR", "<LT> or <RT> - SET RGB"};
  if (device_in_hand() != Device::fingers) {
    const Hints& hints = device_in_hand() == Device::gamepad ? pad : keys;
    character_panel::write(x, y, row, hints.copy);
    character_panel::write(x, y, row + 1, hints.paste);
    character_panel::write(x, y, row + 2, hints.type);
  }
  draw_color_buffer(x, y, row + 3);
}

void LegacyMenuStateCustomCharacterEdit::draw_color_buffer(double x, double y, int row) const {
  const std::string label = "Color buffer: ";
  character_panel::write(x, y, row, label);
  const draw::Keep keep;
  draw::set_font(global::font_mini);
  const double left = x + draw::text_width(label), top = y + row * character_panel::line_height;
  draw::set_color(LegacyCustomCharacterOverview::copied_color);
  draw::rectangle(left, top + 2, left + 16, top + 6);
}

// A part.

LegacyMenuStateCustomCharacterEditPart::LegacyMenuStateCustomCharacterEditPart(MenuHostObject& menu,
                                                                               SharedOverview overview,
                                                                               const EditedPart& part)
    : LegacyMenuStateCustomCharacterEdit(menu, std::move(overview)), part_(part), main_color_(part.setting ? 1 : 0) {
  std::vector<MenuRow> rows;
  if (part.setting)
    rows.push_back({.id = 0, .label = part.label, .change = [this](int direction) { change_setting(direction); }});
  const auto field_for = [this](int color) {
    return [this, color] { choose_color(MenuPage::custom_character_color_palette, color); };
  };
  rows.push_back({.id = main_color_, .label = text::menu::color, .execute = field_for(part.color)});
  rows.push_back({.id = main_color_ + 1, .label = text::menu::outline, .execute = field_for(part.outline)});
  rows.push_back({.id = main_color_ + 2, .label = text::menu::done, .execute = [this] { handle_back_action(); }});
  set_options(std::move(rows));
}

void LegacyMenuStateCustomCharacterEditPart::change_setting(int direction) {
  int& setting = custom_character_->character.look.*part_.setting;
  if (part_.styles == Sprite()) {
    setting = setting > 0 ? 0 : 1;
  } else {
    const int styles = sprites::frames(part_.styles), next = setting + direction;
    setting = next > styles ? 0 : next < 0 ? styles : next;
  }
  sound_play("snd_menu_switch");
}

void LegacyMenuStateCustomCharacterEditPart::exit_state() {
  custom_character_->character.override();
  LegacyMenuStateCustomCharacterEdit::exit_state();
}

bool LegacyMenuStateCustomCharacterEditPart::highlights_color() {
  const int row = option_index - main_color_;
  if (row != 0 && row != 1) return false;
  set_character_part(row == 0 ? part_.color : part_.outline);
  return true;
}

void LegacyMenuStateCustomCharacterEditPart::copy_color() {
  const bool copies = highlights_color();
  if (copies) LegacyCustomCharacterOverview::copied_color = color_of_part();
  sound_play(copies ? Sound("snd_menu_copy") : Sound("snd_menu_error"));
}

void LegacyMenuStateCustomCharacterEditPart::paste_color() {
  const bool pastes = highlights_color();
  if (pastes) color_of_part() = LegacyCustomCharacterOverview::copied_color;
  sound_play(pastes ? Sound("snd_menu_paste") : Sound("snd_menu_error"));
}

void LegacyMenuStateCustomCharacterEditPart::type_color() {
  if (!highlights_color()) return;
  choose_color(MenuPage::custom_character_color_rgb, character_part);
  sound_play("snd_menu_copy");
}

void LegacyMenuStateCustomCharacterEditPart::draw_panel(double x, double y) const {
  character_panel::write(x, y, 1, custom_character_->line_of(part_.trait));
  draw_color_panel(x, y, 2);
}

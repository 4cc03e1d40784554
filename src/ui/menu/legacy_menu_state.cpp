#include "ui/menu/legacy_menu_state.h"

#include <algorithm>

#include "core/fonts.h"
#include "runtime/characters.h"
#include "runtime/draw.h"
#include "runtime/keyboard.h"
#include "ui/fitted_text.h"
#include "ui/menu/menu_host_object.h"

namespace {

constexpr double units_of_a_blink = 15;

}  // namespace

void LegacyMenuState::set_options(std::vector<MenuRow> rows) {
  rows_ = std::move(rows);
  std::ranges::sort(rows_, {}, &MenuRow::id);
}

const MenuRow* LegacyMenuState::highlighted() const {
  const auto row = std::ranges::find(rows_, option_index, &MenuRow::id);
  return row == rows_.end() ? nullptr : &*row;
}

void LegacyMenuState::switch_menu_option(int direction) {
  if (write_mode || rows_.empty()) return;
  sound_play("snd_menu_switch");
  const int count = static_cast<int>(rows_.size());
  const MenuRow* row = highlighted();
  const int next = (row ? static_cast<int>(row - rows_.data()) : -1) + direction;
  option_index = rows_[next >= count ? 0 : next < 0 ? count - 1 : next].id;
}

void LegacyMenuState::switch_menu_setting(int direction) {
  const MenuRow* row = highlighted();
  if (row && row->change) row->change(direction);
}

void LegacyMenuState::execute_menu_option() {
  sound_play("snd_menu_select");
  const MenuRow* row = highlighted();
  if (!row) return;
  if (row->refused && row->refused())
    sound_play("snd_menu_error");
  else if (row->execute)
    row->execute();
  else if (row->change)
    switch_menu_setting(1);
}

void LegacyMenuState::handle_back_action() {
  sound_play("snd_menu_back");
  if (write_mode)
    disable_write_mode();
  else
    go_to_previous_state(false, false);
}

MenuRow LegacyMenuState::back_row(int id) {
  return {.id = id, .label = text::menu::back, .execute = [this] { handle_back_action(); }};
}

void LegacyMenuState::open(MenuPage page) {
  if (instance.has(page))
    instance.state_machine.set_state(instance.state.at(page).get(), false, true);
  else
    sound_play("snd_menu_error");
}

void LegacyMenuState::sound_play(Sound sound) {
  sound::stop(audio_instance_);
  audio_instance_ = sound::play(sound);
}

void LegacyMenuState::draw_state(double x, double y) {
  draw::set_alpha(1);
  draw::set_font(global::font_default);
  draw::set_align(draw::Horizontal::left);
  for (const MenuRow& row : rows_) {
    const bool chosen = row.id == option_index;
    const Color refused = chosen ? color::gray : color::dark_gray;
    draw::set_color(row.refused && row.refused() ? refused : chosen ? color::red : color::aqua);
    draw::text(x, y + row.id * gap, row.label.text());
    if (!row.value) continue;
    draw::set_color(color::lime);
    draw::text(x + std::max(row.value_x, draw::text_width(row.label.text())), y + row.id * gap, row.value());
  }
  draw::set_color(color::white);
}

void LegacyMenuState::enable_write_mode() {
  if (write_mode) return;
  write_mode = true;
  write_text.clear();
  write_underline = "_";
  write_timer_ = 0;
  if (!keyboard::on_screen()) keyboard::show_on_screen();
  on_write_mode_enabled();
  write_text_display = write_text;
}

void LegacyMenuState::disable_write_mode() {
  if (!write_mode) return;
  update_state(0);  // with the letters of this very frame
  write_mode = false;
  write_underline.clear();
  on_write_mode_disabled();
  if (keyboard::on_screen()) keyboard::hide_on_screen();
}

void LegacyMenuState::update_writing(double step) {
  if (!write_mode) return;
  if (const std::string fitting = first_characters(write_max_length, keyboard::typed()); fitting != keyboard::typed())
    keyboard::set_typed(fitting);
  write_text = keyboard::typed();
  write_text_display = shorten_string_by_pixel_length(write_text, write_max_width, "..");
  write_timer_ += step;
  if (write_timer_ > units_of_a_blink) {
    write_underline = write_underline == "_" ? " " : "_";
    write_timer_ = 0;
  }
}

#include "ui/menu/load_page.h"

#include "core/fonts.h"
#include "core/saved_games.h"
#include "runtime/draw.h"
#include "runtime/files.h"
#include "ui/menu/menu_host_object.h"

namespace {

std::string name_of(const std::string& file) {
  const std::size_t start = file.rfind('/') + 1;
  return file.substr(start, file.rfind('.') - start);
}

}  // namespace

void LegacyMenuStateLoad::enter_state() {
  LegacyMenuState::enter_state();
  update_options();
}

void LegacyMenuStateLoad::update_options() {
  autosave_file_exists_ = files::exists(autosave_file);
  rows_ = save_slots + 1 + autosave_file_exists_;
  std::vector<MenuRow> rows;
  for (int row = 0; row < rows_; ++row) {
    const std::string file = file_of(row);
    rows.push_back({.id = row, .label = text::menu::back, .execute = [this, file] {
      if (file.empty())
        handle_back_action();
      else
        load(file);
    }});
  }
  set_options(std::move(rows));
}

std::string LegacyMenuStateLoad::file_of(int row) const {
  if (row == rows_ - 1) return "";
  return autosave_file_exists_ && row == 0 ? autosave_file : slot_file(row - autosave_file_exists_);
}

std::string LegacyMenuStateLoad::label_of(int row) const {
  using enum text::menu::Id;
  const std::string file = file_of(row);
  if (file.empty()) return Label(back);
  if (file == autosave_file) return Label(autosave);
  if (!files::exists(file)) return Label(empty_slot);
  return std::string(Label(saved_game)) + std::to_string(row + 1 - autosave_file_exists_);
}

void LegacyMenuStateLoad::load(const std::string& file) {
  if (!files::exists(file) || !game_nload(file)) sound_play("snd_menu_error");
}

void LegacyMenuStateLoad::delete_selected_file() {
  if (!highlighted()) return;
  const std::string file = file_of(option_index);
  if (file.empty())
    handle_back_action();
  else
    delete_file(file);
}

void LegacyMenuStateLoad::delete_file(const std::string& file) {
  const std::string name = name_of(file);
  switch (deletion_.press(file, {"Can't delete non-existing save file.", "Save file deleted: " + name,
                                 "Can't delete save file: " + name})) {
    case FileDeletion::Outcome::asked: break;
    case FileDeletion::Outcome::failed: sound_play("snd_menu_error"); break;
    case FileDeletion::Outcome::deleted:
      sound_play("snd_menu_erase");
      if (file == autosave_file) update_options();
  }
}

void LegacyMenuStateLoad::update_state(double step) {
  LegacyMenuState::update_state(step);
  deletion_.fade(step);
}

void LegacyMenuStateLoad::exit_state() {
  LegacyMenuState::exit_state();
  instance.save_file_preview.clear();
  deletion_.forget();
}

void LegacyMenuStateLoad::draw_state(double x, double y) {
  const draw::Keep keep;
  draw::set_alpha(1);
  draw::set_font(global::font_default);
  draw::set_align(draw::Horizontal::left);
  // One line higher than on other pages, since there are so many.
  for (int row = 0; row < rows_; ++row) {
    draw::set_color(row == option_index ? color::red : color::aqua);
    draw::text(x, y + (row - 1) * gap, label_of(row));
  }
  if (highlighted() && !file_of(option_index).empty())
    instance.save_file_preview.draw(x + 124, y - 12, file_of(option_index));
  deletion_.draw(x, y - 32, color::blue);
}

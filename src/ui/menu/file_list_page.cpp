#include "ui/menu/file_list_page.h"

#include <algorithm>
#include <cmath>

#include "core/fonts.h"
#include "core/globals_camera.h"
#include "runtime/characters.h"
#include "runtime/clock.h"
#include "runtime/draw.h"
#include "runtime/files.h"
#include "runtime/keyboard.h"
#include "runtime/service.h"
#include "text/printable_symbols.h"
#include "ui/fitted_text.h"
#include "ui/menu/notice.h"
#include "ui/menu_object.h"
#include "ui/search_button_object.h"

namespace {

constexpr int longest_search = 20;  // characters
constexpr double line_height = 8, frame_height = 140;

void remove_last_character(std::string& text) {
  while (!text.empty() && (text.back() & 0xc0) == 0x80) text.pop_back();
  if (!text.empty()) text.pop_back();
}

}  // namespace

FileListPage::FileListPage(MenuObject& menu, ListedFiles kind)
    : LegacyMenuState(menu), menu_(menu), kind_(std::move(kind)) {}

void FileListPage::enter_state() {
  LegacyMenuState::enter_state();
  load_items();
  reset_current_selection_index();
  if (items_found()) search_button_ = create<SearchButtonObject>(40, 32, menu_.depth - 1);
}

void FileListPage::exit_state() {
  disable_search();
  remove_search_button();
  LegacyMenuState::exit_state();
}

void FileListPage::remove_search_button() {
  if (Instance* button = search_button_.instance()) button->destroy();
}

void FileListPage::load_items() {
  items_.clear();
  for (const std::string& item : service::subscribed_items())
    if (const std::string folder = service::item_folder(item); !folder.empty()) add_items_of(folder + "/", true);
  add_items_of(kind_.folder, false);
}

void FileListPage::add_items_of(const std::string& folder, bool workshop) {
  for (const std::string& pattern : kind_.patterns)
    for (const std::string& name : files::list(folder, pattern))
      if (!name.starts_with("!prefab") && !name.starts_with("!hidden")) items_.push_back({folder + name, name, workshop});
}

void FileListPage::reset_current_selection_index() {
  option_index = 0;
  window_.show_beginning(static_cast<int>(items_.size()));
}

void FileListPage::switch_menu_option(int direction) {
  if (menu_.game_started || !items_found()) return;
  sound_play("snd_menu_switch");
  option_index = window_.follow(option_index, direction, static_cast<int>(items_.size()));
}

void FileListPage::handle_back_action() {
  if (menu_.game_started) return;
  if (menu_search_active_) {
    disable_search();
    sound_play("snd_menu_back");
  } else {
    LegacyMenuState::handle_back_action();
  }
}

// Deleting.

void FileListPage::delete_item() {
  if (menu_.game_started || !items_found() || menu_search_active_) return;
  switch (deletion_.press(highlighted_item().path, {kind_.missing, kind_.deleted, "It can't be deleted."})) {
    case FileDeletion::Outcome::asked: break;
    case FileDeletion::Outcome::failed: sound_play("snd_menu_error"); break;
    case FileDeletion::Outcome::deleted:
      sound_play("snd_menu_erase");
      close_gap();
  }
}

void FileListPage::close_gap() {
  load_items();
  const int count = static_cast<int>(items_.size());  // others may have gone meanwhile
  option_index = std::max(0, std::min(option_index, count) - 1);
  window_.keep_full(count);
  if (!items_found()) remove_search_button();
}

// Searching.

void FileListPage::handle_search_action() {
  if (menu_.game_started || !items_found()) return;
  if (menu_search_active_)
    disable_search();
  else
    enable_search();
  if (keyboard::on_screen()) keyboard::hide_on_screen();
  sound_play("snd_menu_beep");
}

void FileListPage::enable_search() {
  menu_search_active_ = write_mode = true;
  menu_search_string_.clear();
  keyboard::set_typed("");
}

void FileListPage::disable_search() {
  if (!menu_search_active_) return;
  menu_search_active_ = write_mode = false;
  menu_search_string_.clear();
}

void FileListPage::update_state(double step) {
  deletion_.fade(step);
  if (menu_search_active_) read_search();
}

void FileListPage::read_search() {
  const std::string before = menu_search_string_;
  if (keyboard::pressed(key::backspace)) remove_last_character(menu_search_string_);
  const std::string typed = keyboard::take_typed();
  for (std::size_t at = 0; at < typed.size();) {
    std::string character;
    append_character(character, next_character(typed, at));
    const bool printable = text::PRINTABLE_SYMBOLS.find(character) != std::string_view::npos;
    if (printable && count_characters(menu_search_string_) < longest_search) menu_search_string_ += character;
  }
  if (menu_search_string_ != before) sort_by_likeness();
}

void FileListPage::sort_by_likeness() {
  reset_current_selection_index();
  std::vector<std::pair<double, Item>> ranked;
  for (Item& item : items_) {
    const double score = likeness(item, menu_search_string_);
    ranked.emplace_back(score, std::move(item));
  }
  std::ranges::stable_sort(ranked, std::greater(), &std::pair<double, Item>::first);
  std::ranges::transform(ranked, items_.begin(), [](auto& entry) { return std::move(entry.second); });
}

// Drawing.

void FileListPage::draw_state(double x, double y) {
  LegacyMenuState::draw_state(x, y);
  const draw::Keep keep;
  draw_items(x, y);

  // Both stand above the list.
  if (menu_search_active_) {
    const bool caret = std::fmod(clock_time::program_microseconds(), 1000000) < 500000;
    draw_notice(x, 40, menu_search_string_ + (caret ? "|" : " "), kind_.notices);
  }
  if (menu_search_active_)
    deletion_.draw(x, 24, kind_.notices);
  else
    deletion_.draw(x + 20, 40, kind_.notices);
}

void FileListPage::draw_items(double x, double y) const {
  const double width = global::camera_w * kind_.share_of_view;
  draw::pane(x, y, x + width, y + frame_height, color::black, 0.5);
  draw::set_font(global::font_mini);
  draw::set_align(draw::Horizontal::left);
  x += 6;
  y += 4;
  if (!items_found()) {
    draw::set_color(color::red);
    draw::text(x, y, kind_.none);
  }
  for (int row = window_.top; row < std::min(window_.down, static_cast<int>(items_.size())); ++row) {
    const Item& item = items_[row];
    draw::set_color(row == option_index ? color::red : color::aqua);
    draw::text(x, y, (item.workshop ? "^ " : "") + shorten_string_by_pixel_length(item.title(), width - 12, ".."));
    y += line_height;
  }
}

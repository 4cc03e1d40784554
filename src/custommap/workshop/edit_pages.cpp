#include "custommap/workshop/edit_pages.h"

#include <algorithm>
#include <limits>

#include "core/build_date.h"
#include "core/fonts.h"
#include "custommap/workshop/workshop_object.h"
#include "runtime/characters.h"
#include "runtime/draw.h"
#include "runtime/files.h"
#include "runtime/keyboard.h"
#include "ui/fitted_text.h"

namespace {

constexpr double units_between_scans = 30;  // a second
constexpr double panel_size = 128, border = 8, line_height = 8, text_width = panel_size - 2 * border;
constexpr std::size_t most_tags = 14;

bool is_blank(const std::string& text) { return text.find_first_not_of(' ') == std::string::npos; }

// In pieces that fit, cut behind a folder wherever that is possible.
std::vector<std::string> path_lines(const std::string& path) {
  std::vector<std::string> lines;
  for (std::size_t begin = 0; begin < path.size();) {
    std::size_t end = begin + shorten_string_by_pixel_length(path.substr(begin), text_width, "").size();
    const std::size_t slash = path.rfind('/', end - 1);
    if (end < path.size() && slash != std::string::npos && slash >= begin) end = slash + 1;
    lines.push_back(path.substr(begin, end - begin));
    begin = end;
  }
  return lines;
}

}  // namespace

struct LegacyMenuStateWorkshopEdit::TextRow {
  Row row;
  std::string service::ItemUpdate::*field;
  int longest;  // characters
};

const LegacyMenuStateWorkshopEdit::TextRow* LegacyMenuStateWorkshopEdit::text_row(int row) {
  static constexpr TextRow rows[] = {{title, &service::ItemUpdate::title, 64},
                                     {description, &service::ItemUpdate::description, 256},
                                     {changelog, &service::ItemUpdate::change_note, 256}};
  const TextRow* found = std::ranges::find(rows, row, &TextRow::row);
  return found == std::end(rows) ? nullptr : found;
}

LegacyMenuStateWorkshopEdit::LegacyMenuStateWorkshopEdit(WorkshopObject& workshop)
    : LegacyMenuState(workshop), workshop_(workshop) {
  const auto write = [this] { enable_write_mode(); };
  set_options({
      {.id = title, .label = text::workshop::title, .execute = write},
      {.id = description, .label = text::workshop::description, .execute = write},
      {.id = preview, .label = text::workshop::preview},
      {.id = visibility, .label = text::workshop::visibility, .change = steps(ugc.visibility, 4)},
      {.id = tags, .label = text::workshop::tags},
      {.id = directory, .label = text::workshop::folder},
      {.id = changelog, .label = text::workshop::change_note, .execute = write},
      {.id = upload, .label = text::workshop::publish, .execute = [this] { publish(); }},
      {.id = cancel, .label = text::workshop::cancel, .execute = [this] { handle_back_action(); }},
  });
  write_max_width = std::numeric_limits<double>::infinity();
}

void LegacyMenuStateWorkshopEdit::enter_state() {
  LegacyMenuState::enter_state();
  ugc.change_note.clear();
  ugc_update_data();
  initialize_settings();
}

void LegacyMenuStateWorkshopEdit::exit_state() {
  disable_write_mode();
  clear();
  LegacyMenuState::exit_state();
}

void LegacyMenuStateWorkshopEdit::clear() {
  sprites::free(preview_);
  preview_ = {};
}

void LegacyMenuStateWorkshopEdit::ugc_update_data() {
  folder_.scan();
  ugc.tags = folder_.tags;
  clear();
  if (files::exists(UgcFolder::preview)) preview_ = sprites::load(UgcFolder::preview);
  ugc_update_timer_ = 0;
}

void LegacyMenuStateWorkshopEdit::update_state(double step) {
  LegacyMenuState::update_state(step);
  ugc_update_timer_ += step;
  if (ugc_update_timer_ >= units_between_scans) ugc_update_data();
}

bool LegacyMenuStateWorkshopEdit::refuses_input() const { return workshop_.queries() || workshop_.is_uploading(); }

void LegacyMenuStateWorkshopEdit::switch_menu_setting(int direction) {
  if (!refuses_input()) LegacyMenuState::switch_menu_setting(direction);
}

void LegacyMenuStateWorkshopEdit::execute_menu_option() {
  if (refuses_input()) return;
  if (!write_mode) return LegacyMenuState::execute_menu_option();
  sound_play("snd_menu_select");
  disable_write_mode();
}

void LegacyMenuStateWorkshopEdit::on_write_mode_enabled() {
  const TextRow& row = *text_row(option_index);
  write_max_length = row.longest;
  write_text = ugc.*row.field;
  keyboard::set_typed(write_text);
}

void LegacyMenuStateWorkshopEdit::on_write_mode_disabled() { ugc.*text_row(option_index)->field = write_text; }

void LegacyMenuStateWorkshopEdit::publish() {
  ugc_update_data();
  if (missing().empty() && start_uploading())
    sound_play("snd_menu_paste");
  else if (workshop_.state_machine.is_state(this))  // else the page that tells why has sounded
    sound_play("snd_menu_error");
}

std::vector<std::string> LegacyMenuStateWorkshopEdit::missing() const {
  const std::pair<bool, const char*> requirements[] = {
      {files::folder_exists(UgcFolder::path),
       "The directory \"UGC\" not found! Make sure you've created a directory named \"UGC\" in the game folder!"},
      {folder_.ugc_exists(),
       "No content to submit! Put the map, character, prefab or nscript in the \"UGC\" folder."},
      {files::exists(UgcFolder::preview),
       "The image \"promo.jpg\" not found in the \"UGC\" folder. Put a JPG format file with a maximum size of One MB in "
       "the \"UGC\" folder."},
      {!is_blank(ugc.title), "Item title is not specified."},
      {!is_blank(ugc.description), "Item description is not specified."}};
  std::vector<std::string> missing;
  for (const auto& [met, text] : requirements)
    if (!met) missing.emplace_back(text);
  return missing;
}

// Drawing.

void LegacyMenuStateWorkshopEdit::draw_state(double x, double y) {
  LegacyMenuState::draw_state(x, y);
  const draw::Keep keep;
  if (write_mode) {
    draw::set_color(color::yellow);
    draw::text(x, y + option_index * gap, highlighted()->label.text());
  }
  if (option_index == cancel) return;
  x += panel_size;
  draw::pane(x, y, x + panel_size, y + panel_height(), color::black, 0.5);
  draw::set_font(global::font_mini);
  draw::set_color(write_mode ? color::yellow : color::aqua);
  draw_panel(x + border, y + border);
}

// It grows where more than its lines may be needed: for all that can be missing, and for long texts in wide letters.
double LegacyMenuStateWorkshopEdit::panel_height() const {
  constexpr int widest_letters = 16 * 14;  // that fit
  const bool full = option_index == upload || (text_row(option_index) && count_characters(shown_text()) > widest_letters);
  return panel_size + (full ? 2 * line_height : 0);
}

const std::string& LegacyMenuStateWorkshopEdit::shown_text() const {
  return write_mode ? write_text : ugc.*text_row(option_index)->field;
}

void LegacyMenuStateWorkshopEdit::draw_panel(double x, double y) const {
  if (text_row(option_index)) {
    const Position caret = draw_text_ext_filtered(x, y, shown_text(), {line_height, text_width});
    if (write_mode) draw::text(caret.x, caret.y, write_underline);
    return;
  }
  std::vector<std::string> lines;
  switch (option_index) {
    case preview: return draw_preview(x, y);
    case visibility:
      for (const char* name : {"Public", "Friends-only", "Hidden", "Unlisted"})
        lines.push_back((static_cast<int>(lines.size()) == ugc.visibility ? "> " : "") + std::string(name));
      break;
    case tags:
      lines.assign(ugc.tags.begin(), ugc.tags.begin() + std::min(ugc.tags.size(), most_tags));
      if (ugc.tags.size() >= most_tags) lines.push_back("...");
      break;
    case directory: lines = path_lines(files::resolve(UgcFolder::path, files::Purpose::write)); break;
    case upload: return draw_missing(x, y);
  }
  for (const std::string& line : lines) {
    draw::text(x, y, shorten_string_by_pixel_length(line, text_width, ".."));
    y += line_height;
  }
}

void LegacyMenuStateWorkshopEdit::draw_preview(double x, double y) const {
  draw::sprite_stretched(preview_ ? preview_ : Sprite("spr_workshop_preview_error"), 0, x, y, text_width, text_width);
  if (preview_) return;
  draw::set_color(color::red);
  constexpr double frame = 4;
  draw_text_ext_filtered(x + frame, y + frame, "Image 'promo.jpg' not found in 'UGC' directory!",
                         {line_height, text_width - 2 * frame});
}

void LegacyMenuStateWorkshopEdit::draw_missing(double x, double y) const {
  std::vector<std::string> lines = missing();
  draw::set_color(lines.empty() ? color::lime : color::red);
  if (lines.empty()) lines = {"Content is ready for publishing."};
  for (const std::string& line : lines) y = draw_text_ext_filtered(x, y, line, {line_height, text_width}).y + line_height;
}

// The two that there are.

bool LegacyMenuStateWorkshopEditCreate::start_uploading() {
  if (workshop_.creates()) return false;
  workshop_.create_item();
  return workshop_.creates();
}

void LegacyMenuStateWorkshopEditUpdate::choose(const service::ItemUpdate& published) {
  ugc.item = published.item;
  ugc.title = published.title;
  ugc.description = published.description;
  ugc.visibility = published.visibility;
  ugc.tags = published.tags;
}

bool LegacyMenuStateWorkshopEditUpdate::start_uploading() {
  if (ugc.item.empty()) return false;
  if (ugc.change_note.empty()) ugc.change_note = "Updated: " + build_date();
  workshop_.update_item(ugc);
  return workshop_.is_uploading();
}

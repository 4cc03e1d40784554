#include "custommap/workshop/list_page.h"

#include <cstdio>

#include "core/fonts.h"
#include "core/globals_camera.h"
#include "custommap/workshop/edit_pages.h"
#include "custommap/workshop/workshop_object.h"
#include "runtime/clock.h"
#include "runtime/draw.h"
#include "ui/fitted_text.h"

namespace {

constexpr double frame_height = 140, margin = 8;

std::string date_text(double unix_seconds) {
  const clock_time::Date date = clock_time::local(unix_seconds);
  char text[32];
  std::snprintf(text, sizeof text, "%04d-%02d-%02d %02d:%02d", date.year, date.month, date.day, date.hour, date.minute);
  return text;
}

std::vector<std::string> texts_in(const Value& list) {
  std::vector<std::string> texts;
  if (list.as_list())
    for (const Value& text : *list.as_list()) texts.push_back(text.text());
  return texts;
}

}  // namespace

LegacyMenuStateWorkshopList::LegacyMenuStateWorkshopList(WorkshopObject& workshop)
    : LegacyMenuState(workshop), workshop_(workshop) {
  gap = 8;
}

void LegacyMenuStateWorkshopList::load_items(const Value& found) {
  items_.clear();
  if (!found.as_list()) return;
  for (const Value& entry : *found.as_list()) {
    const Record* item = entry.as_record();
    if (!item) continue;
    items_.push_back({.published = {.item = item->get("published_file_id").text(),
                                    .title = item->get("title").text(),
                                    .description = item->get("description").text(),
                                    .tags = texts_in(item->get("tags")),
                                    .visibility = item->get("visibility").whole()},
                      .updated = date_text(item->get("time_updated").number()),
                      .banned = item->get("banned").truth()});
  }
}

void LegacyMenuStateWorkshopList::enter_state() {
  LegacyMenuState::enter_state();
  reset_current_selection_index();
}

void LegacyMenuStateWorkshopList::reset_current_selection_index() {
  option_index = 0;
  window_.show_beginning(static_cast<int>(items_.size()));
}

void LegacyMenuStateWorkshopList::switch_menu_option(int direction) {
  if (!items_found()) return;
  sound_play("snd_menu_switch");
  option_index = window_.follow(option_index, direction, static_cast<int>(items_.size()));
}

void LegacyMenuStateWorkshopList::execute_menu_option() {
  sound_play("snd_menu_select");
  if (!items_found()) return handle_back_action();
  open(MenuPage::workshop_update);
  static_cast<LegacyMenuStateWorkshopEditUpdate&>(workshop_.page()).choose(items_[option_index].published);
}

std::string LegacyMenuStateWorkshopList::Item::row() const {
  static constexpr const char* visibilities[] = {"(PUBLIC) ", "(FRIENDS) ", "(HIDDEN) "};
  const bool known = published.visibility >= 0 && published.visibility < 3;
  return (banned ? "(BANNED) " : "") + std::string(known ? visibilities[published.visibility] : "(UNLISTED) ") +
         published.title + " (" + updated + ")";
}

void LegacyMenuStateWorkshopList::draw_state(double x, double y) {
  const draw::Keep keep;
  const double right = 2 * global::camera_x + global::camera_w - x;
  draw::pane(x, y, right, y + frame_height, color::black, 0.5);
  draw::set_font(global::font_mini);
  draw::set_align(draw::Horizontal::left);
  if (!items_found()) {
    draw::set_color(color::red);
    draw::text(x + margin, y + margin, "*** NO ITEMS FOUND ***");
  }
  for (int row = window_.top; row < window_.down; ++row) {
    draw::set_color(row == option_index ? color::red : color::aqua);
    draw::text(x + margin, y + margin + (row - window_.top) * gap,
               shorten_string_by_pixel_length(items_[row].row(), right - x - 2 * margin, ".."));
  }
}

#include "character_editor/character_list_page.h"

#include <algorithm>

#include "core/lower_case.h"
#include "core/string_similarity.h"
#include "runtime/characters.h"
#include "runtime/draw.h"
#include "runtime/files.h"
#include "ui/menu_object.h"

LegacyMenuStateCustomCharacterList::LegacyMenuStateCustomCharacterList(MenuHostObject& menu, SharedOverview overview)
    : FileListPage(static_cast<MenuObject&>(menu), {.folder = "characters/",
                                                    .patterns = {"*.nchar"},
                                                    .none = "*** NO CHARACTERS FOUND ***",
                                                    .deleted = "Character deleted.",
                                                    .missing = "Character not found.",
                                                    .share_of_view = 1 / 2.5,
                                                    .notices = color::blue}),
      custom_character_(std::move(overview)) {}

void LegacyMenuStateCustomCharacterList::enter_state() {
  custom_character_->enter();
  FileListPage::enter_state();
  show_highlighted();
}

void LegacyMenuStateCustomCharacterList::exit_state() {
  FileListPage::exit_state();
  custom_character_->leave();
}

void LegacyMenuStateCustomCharacterList::update_state(double step) {
  FileListPage::update_state(step);
  custom_character_->update_overview();
}

void LegacyMenuStateCustomCharacterList::show_highlighted() {
  if (items_found()) custom_character_->character.import(highlighted_item().path);
}

void LegacyMenuStateCustomCharacterList::switch_menu_option(int direction) {
  FileListPage::switch_menu_option(direction);
  show_highlighted();
}

void LegacyMenuStateCustomCharacterList::execute_menu_option() {
  disable_search();
  if (!items_found()) return handle_back_action();
  const bool there = files::exists(highlighted_item().path);
  if (there) {
    show_highlighted();
    custom_character_->character.override();
  }
  handle_back_action();
  sound_play(there ? Sound("snd_menu_access") : Sound("snd_menu_error"));
}

// Shared pieces count, far more so where the whole search is found, and a little more where the lengths are alike.
double LegacyMenuStateCustomCharacterList::likeness(const Item& item, const std::string& search) const {
  const double shared = ngram_simmilarity(search, item.title());
  const bool found = lower_case(item.title()).find(lower_case(search)) != std::string::npos;
  const double a = count_characters(search), b = count_characters(item.name);
  return shared * (1 + 5 * found + 0.5 * std::min(a, b) / std::max(a, b));
}

void LegacyMenuStateCustomCharacterList::draw_state(double x, double y) {
  FileListPage::draw_state(x, y);
  if (!items_found()) return;
  const Position panel = custom_character_->draw_beside(x, y);
  custom_character_->draw_info(panel.x, panel.y);
}

#include "ui/menu/custom_map_list_page.h"

#include <algorithm>
#include <cmath>

#include "core/globals_game.h"
#include "core/lower_case.h"
#include "core/string_similarity.h"
#include "core/workshop_maps.h"
#include "custommap/custommap.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "runtime/characters.h"
#include "ui/menu_object.h"

LegacyMenuStateCustomMapList::LegacyMenuStateCustomMapList(MenuObject& menu)
    : FileListPage(menu, {.folder = "./maps/",
                          .patterns = {"*.json", "*.tmj"},
                          .none = "*** NO MAPS FOUND ***",
                          .deleted = "Map deleted.",
                          .missing = "Map not found."}) {}

void LegacyMenuStateCustomMapList::load_items() {
  list_workshop_maps();
  FileListPage::load_items();
}

void LegacyMenuStateCustomMapList::execute_menu_option() {
  if (menu_.game_started) return;
  if (!items_found()) {
    handle_back_action();
    return;
  }
  const std::string path = highlighted_item().path;
  if (!custommap_load(path)) {
    sound_play("snd_menu_error");
    return;
  }
  choose_custommap(path);
  using namespace global;
  gamemode_arcade = gamemode_custommap = true;
  sequence_enabled = false;
  game_events_log->push_back("custommap_started");
  sound_play("sound_FX_lowboom");
  menu_.game_started = true;
}

// Shared pieces count, more so where the lengths are alike, and a name that begins with the search above all.
double LegacyMenuStateCustomMapList::likeness(const Item& item, const std::string& search) const {
  const std::string title = item.title();
  const double shared = ngram_simmilarity(search, title);
  const double a = count_characters(search), b = count_characters(title);
  const double lengths = std::max(a, b) > 0 ? std::min(a, b) / std::max(a, b) : 0;
  const bool begins = lower_case(title).starts_with(lower_case(search));
  return shared + std::floor(5 * shared * lengths) + (begins ? 100 : 0);
}

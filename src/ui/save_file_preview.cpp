#include "ui/save_file_preview.h"

#include <algorithm>
#include <array>

#include "core/fonts.h"
#include "core/game_time.h"
#include "core/preferences.h"
#include "custommap/custommap.h"
#include "level/campaign.h"
#include "runtime/draw.h"
#include "runtime/files.h"
#include "runtime/json.h"
#include "runtime/sprites.h"
#include "save/lookups.h"
#include "text/statistics.h"
#include "ui/fitted_text.h"
#include "ui/hud/hd_art.h"
#include "ui/hud/vitals_bars.h"

namespace {

constexpr double picture_width = 128, picture_height = 64;
constexpr double panel_width = 136, panel_height = 162, short_panel_height = 136, border = 4;
constexpr double panel_alpha = 0.65;

constexpr const char* members[] = {
    "room", "level_lantern", "gamemode_arcade", "gamemode_custommap", "custommap_name", "player_health",
    "player_sanity", "player_toxins", "cheat_godmode", "player_maniac_state", "achiev_stat_Cheated",
    "game_disable_achievements", "sorcery_progress", "rune_quad", "rune_protection", "rune_vision",
    "inventory_fireball", "inventory_plasma", "inventory_teleport", "inventory_shaft", "inventory_sorcery",
    "inventory_key_steel", "inventory_key_brass", "inventory_key_copper", "mod_melee_current", "mod_melee_knife",
    "mod_melee_needles", "mod_melee_wrench", "mod_fireball_current", "mod_plasma_current", "mod_teleport_current",
    "stats_kills", "stats_items", "stats_secrets", "stats_time", "difficulty", "gamemode_deathrun",
    "gamemode_randomrun",
};

int level_frame(std::string_view room) {
  constexpr int somewhere_else = 11, custom_map = 15;
  const Level* level = level_in(Room::named(room));
  return level ? level->card : room == "rm_custommap" ? custom_map : somewhere_else;
}

void draw_panel(double x, double y, double height) {
  draw::sprite_stretched("spr_whitepixel", 0, x - border, y - border, panel_width, height, color::black, panel_alpha);
}

void draw_fault(double x, double y, const std::string& reason, double height) {
  const draw::Keep keep;
  draw_panel(x, y, height);
  draw::set_font(global::font_mini);
  draw::set_color(color::red);
  draw::set_align(draw::Horizontal::center, draw::Vertical::middle);
  draw::text(x + picture_width / 2, y + picture_height,
             "Can't show preview.\n\nBroken or outdated save file.\n\nLoading can be unseccesful.\n\n\nReason:\n\n" +
                 reason,
             {.line_distance = 8, .wrap_width = picture_width});
}

// The weapons and keys, each in its cell. Pictures show a modifier after another, each first without the weapon.
struct Cell {
  Sprite picture, picture_hd;
  double x;
  bool owned;
  int modifier = 0;
};

std::array<Cell, 6> weapons(const Record& stats) {
  const int melee = stats.get("mod_melee_current").whole();
  constexpr const char* melee_weapons[] = {"mod_melee_knife", "mod_melee_needles", "mod_melee_wrench"};
  const bool has_melee = melee >= 0 && melee < 3 && stats.get(melee_weapons[melee]).truth();
  const auto charges = [&](const char* name) { return stats.get(name).number() > 0; };
  return {{
      {"spr_hud_inventory_melee", "spr_hud_hd_inventory_melee", 0, has_melee, melee},
      {"spr_hud_inventory_fireball", "spr_hud_hd_inventory_fireball", 10, stats.get("inventory_fireball").truth(),
       stats.get("mod_fireball_current").whole()},
      {"spr_hud_inventory_plasma", "spr_hud_hd_inventory_plasma", 20, stats.get("inventory_plasma").truth(),
       stats.get("mod_plasma_current").whole()},
      {"spr_hud_inventory_shaft", "spr_hud_hd_inventory_shaft", 30, charges("inventory_shaft")},
      {"spr_hud_inventory_teleport", "spr_hud_hd_inventory_teleport", 40, stats.get("inventory_teleport").truth(),
       stats.get("mod_teleport_current").whole()},
      {"spr_hud_inventory_sorcery", "spr_hud_hd_inventory_sorcery", 50, charges("inventory_sorcery")},
  }};
}

std::array<Cell, 3> keys(const Record& stats) {
  const Sprite hd = "spr_hud_hd_inventory_keys";
  return {{
      {"spr_hud_inventory_keysteel", hd, 99, stats.get("inventory_key_steel").truth()},
      {"spr_hud_inventory_keybrass", hd, 109, stats.get("inventory_key_brass").truth()},
      {"spr_hud_inventory_keycopper", hd, 119, stats.get("inventory_key_copper").truth()},
  }};
}

void draw_condition(double x, double y, const Record& stats) {
  const Vitals vitals{stats.get("player_sanity").number(), stats.get("player_toxins").number(),
                      stats.get("player_health").number(), stats.get("cheat_godmode").truth()};
  const double row = y + picture_height;
  if (global::config_hud < hud_style::hd) {
    hud_draw_healthbars(x, y, hud_style::classic_advanced, vitals);
    for (const Cell& cell : weapons(stats))
      draw::sprite(cell.picture, 2.0 * cell.modifier + cell.owned, x + cell.x, row);
    for (const Cell& cell : keys(stats)) draw::sprite(cell.picture, cell.owned, x + cell.x, row);
    return;
  }
  hud_draw_healthbars_hd(x, y, hud_style::hd_advanced, vitals);
  constexpr double distance = 9;
  const auto draw_cell = [&](double left, Sprite picture, double frame) {
    draw::sprite("spr_hud_hd_cell_inventory", 0, left, row, hd_cell);
    draw::sprite(picture, frame, left, row, hd_art);
  };
  double left = x;
  for (const Cell& cell : weapons(stats)) {
    draw_cell(left, cell.picture_hd, 3.0 * cell.modifier + cell.owned);
    left += distance;
  }
  left = x + 120;
  int kind = 0;
  for (const Cell& cell : keys(stats)) {
    ++kind;
    draw_cell(left, cell.picture_hd, cell.owned ? kind : 0);
    left -= distance;
  }
}

void draw_figures(double x, double y, const Record& stats) {
  const bool higher = global::config_language == language::french || global::config_language == language::belarusian;
  double line = y + (higher ? 68 : 72);
  const int units = stats.get("stats_time").whole();
  const std::string time = std::to_string(units / 1800) + "m" + std::to_string(units % 1800 / 30) + "s";
  const std::pair<text::figure::Id, std::string> figures[] = {
      {text::figure::kills, stats.get("stats_kills").text()},
      {text::figure::items, stats.get("stats_items").text()},
      {text::figure::time, time},
      {text::figure::secrets, stats.get("stats_secrets").text()},
  };
  for (const auto& [label, value] : figures) {
    draw::set_color(color::red);
    draw::text(x, line, text::stats[global::config_language][label]);
    draw::set_color(color::green);
    draw::text(x + 88, line, value);
    line += 16;
  }
  draw::set_color(color::white);
}

void draw_laps(double x, double y, const Record& stats) {
  if (stats.get("gamemode_deathrun").number() == 0) return;
  const draw::Keep keep;
  draw::pane(x, y, x + 47, y + 7, color::black, 0.5);
  draw::sprite("spr_deathlap", 0, x, y);
  std::string laps = stats.get("gamemode_deathrun").text();
  if (draw::text_width(laps) > 32) laps = laps.substr(0, 3) + "..";
  draw::set_color(color::red);
  draw::set_align(draw::Horizontal::left, draw::Vertical::middle);
  draw::text(x + 18, y + 4, laps);
}

}  // namespace

void SaveFilePreview::draw(double x, double y, const std::string& file) {
  read(file);
  if (size_ < 0 || no_save_) return;
  if (!fault_.empty()) return draw_fault(x, y, fault_, short_panel_height);
  const draw::Keep keep;
  try {
    draw_card(x, y);
  } catch (const std::exception& fault) {
    draw_fault(x, y, fault.what(), panel_height);
  }
}

void SaveFilePreview::read(const std::string& file) {
  const std::int64_t size = files::size(file), changed_at = files::changed_at(file);
  if (file == file_ && size == size_ && changed_at == changed_at_) return;
  file_ = file;
  size_ = size;
  changed_at_ = changed_at;
  stats_ = {};
  fault_.clear();
  no_save_ = false;
  const auto text = files::read_text(file);
  if (!text) return;
  const json::Result parsed = json::parse(*text);
  const List* parts = parsed.value.as_list();
  const Record* saved = parts && !parts->empty() ? parts->front().as_record() : nullptr;
  if (!parsed) {
    fault_ = parsed.error;
  } else if (!parts) {
    no_save_ = true;
  } else if (!saved) {
    fault_ = "stat_data is not a struct";
  } else {
    stats_["entry_custommap_name"] = struct_get_protected(*saved, "entry_custommap_name", "");
    for (const char* member : members) {
      if (!saved->has(member)) {
        fault_ = "The file lacks \"" + std::string(member) + "\"";
        return;
      }
      stats_[member] = saved->get(member);
    }
  }
}

void SaveFilePreview::draw_card(double x, double y) {
  draw::set_font(global::font_default);
  draw::set_align(draw::Horizontal::left);
  draw::set_alpha(1);
  draw_panel(x, y, panel_height);
  draw_level(x, y);
  if ((character_index += frame_units() * 0.1) > 6) character_index = 0;
  draw_portrait(x, y);
  draw_powers(x, y);
  draw_condition(x, y, stats_);
  draw_figures(x, y, stats_);
  draw::sprite("spr_datashow_difficulty", stats_.get("difficulty").number(), x, y + 136);
  if (stats_.get("gamemode_arcade").truth()) {
    draw::sprite("spr_datashow_arcade", 0, x + 74, y + 136);
    if (stats_.get("gamemode_custommap").truth()) draw_map_name(x, y + 158);
  }
  draw_laps(x + 80, y, stats_);
  if (stats_.get("gamemode_randomrun").truth()) draw::sprite("spr_deathlap", 1, x, y + 24);
}

void SaveFilePreview::draw_level(double x, double y) {
  const std::string& room = stats_.get("room").as_text();
  const bool lanterns = stats_.get("level_lantern").truth();
  Sprite picture = lanterns ? Sprite("spr_data_level_lant") : "spr_data_level";
  int frame = level_frame(room);
  if (room == "rm_custommap") update(stats_.get("custommap_name").text());
  if (room == "rm_custommap" && preview_cache) {
    picture = preview_cache;
    frame = lanterns ? 1 : 0;
  }
  draw::sprite_stretched(picture, frame, x, y, picture_width, picture_height);
}

void SaveFilePreview::draw_portrait(double x, double y) const {
  const bool without_achievements = stats_.get("game_disable_achievements").truth();
  const bool cheated = stats_.get("achiev_stat_Cheated").truth();
  if (stats_.get("gamemode_arcade").truth()) {
    const double mark_y = y + (stats_.get("gamemode_deathrun").number() != 0 ? 8 : 0);
    if (without_achievements)
      draw::sprite("spr_datashow_disable_ach", 1, x + 64, mark_y);
    else if (cheated)
      draw::sprite("spr_datashow_Cheater", 1, x + 64, mark_y);
    return;
  }
  const double health = stats_.get("player_health").number();
  draw::sprite("spr_data_playerBase", character_index, x, y);
  if (health < 75)
    draw::sprite(health >= 50   ? Sprite("spr_data_playerWounds_low")
                 : health >= 25 ? Sprite("spr_data_playerWounds_medium")
                                : "spr_data_playerWounds_high",
                 character_index, x, y);
  if (stats_.get("player_maniac_state").truth()) draw::sprite("spr_data_playerManiac", character_index, x, y);
  if (without_achievements || cheated) draw::sprite("spr_data_playerCheater", 0, x + 16, y);
}

void SaveFilePreview::draw_powers(double x, double y) const {
  const draw::Keep keep;
  draw::set_blend(draw::Blend::add);
  if (stats_.get("sorcery_progress").truth()) draw::sprite("spr_data_sorcery", 9, x, y);
  constexpr std::pair<const char*, Color> runes[] = {
      {"rune_quad", color::blue}, {"rune_protection", color::orange}, {"rune_vision", 0xffcaca}};
  for (const auto& [rune, tint] : runes)
    if (stats_.get(rune).truth()) draw::pane(x, y, x + picture_width - 1, y + picture_height - 1, tint, 0.1);
}

void SaveFilePreview::draw_map_name(double x, double y) const {
  const std::string& entry = stats_.get("entry_custommap_name").as_text();
  const std::string& map = entry.empty() ? stats_.get("custommap_name").as_text() : entry;
  // A map from elsewhere on the disk isn't opened yet; its path tells the name all the same.
  const std::string file = map.substr(folder_of_map(map).size());
  const std::string name = remove_hidden_prefix_from_custommap_name(file.substr(0, file.find('.')));
  const draw::Keep keep;
  draw::sprite_stretched("spr_whitepixel", 0, x - border, y, panel_width, 11, color::black, panel_alpha);
  draw::set_color(color::aqua);
  draw::set_font(global::font_mini);
  draw::text(x, y, shorten_string_by_pixel_length("Map name: " + name, 124, ".."));
}

void SaveFilePreview::update(std::string_view map_path) {
  const std::string folder = std::string(map_path.substr(0, map_path.rfind('.'))) + "/";
  if (folder == preview_path) return;
  clear();
  preview_path = folder;
  if (files::exists(folder + "preview.png")) preview_cache = sprites::load(folder + "preview.png", {.frames = 2});
}

void SaveFilePreview::clear() {
  if (preview_cache) sprites::free(preview_cache);
  preview_cache = Sprite();
  preview_path.clear();
}

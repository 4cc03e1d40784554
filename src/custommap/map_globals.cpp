#include "custommap/map_globals.h"

#include <algorithm>
#include <iterator>

#include "core/message_box.h"
#include "custommap/map_property.h"
#include "level/globals_level.h"
#include "level/new_game.h"
#include "runtime/variables.h"

namespace {

void warn_of_nothing_in(const std::string& name) {
  report_recoverable_fault("WARNING! '" + name + "' parameter has undefined value!");
}

void set_next_level(const std::string& name, const std::string& type, const Value& value) {
  if (type != "string")
    set_global_for_this_game(name, value);
  else if (value.as_text().empty())
    warn_of_nothing_in(name);
  else
    global::level_next = Room::named(value.as_text());
}

// A global keeps to its kind, if it has one; only colours fit everywhere.
bool fits(const std::string& name, const std::string& type) {
  if (type == "color" || variables::global_takes_any_kind(name)) return true;
  const Value held = globals::get(name);
  if (type == "string") return held.is_text();
  return held.is_numeric() && (type == "bool" || type == "float" || type == "int");
}

// Each level begins with values of its own for these, and would undo the map's.
bool is_set_as_levels_begin(const std::string& name) {
  constexpr std::string_view names[] = {
      "gui_hud", "gui_cursor", "player_allowcombat", "player_allowflashlight", "inventory_map", "inventory_map_score",
      "camera_w", "camera_h", "camera_w_hard_zoom", "camera_h_hard_zoom", "camera_angle", "rune_quad",
      "rune_protection", "rune_vision", "rune_nuke", "sorcery_progress", "death_cinematic", "death_cinematic_lock"};
  return std::ranges::find(names, name) != std::end(names);
}

// Older saves hold neither how a map dresses the player and sets their preferences, nor what only the map knows.
bool is_lost_on_the_way_back(const std::string& name) {
  return !globals::has(name) || globals::traits(name).of_player;
}

template <class Meant>
void set_globals(const Value& properties, Meant is_meant) {
  if (!properties.as_list()) return;
  for (const Value& entry : *properties.as_list()) {
    const Record* property = entry.as_record();
    if (!property) continue;
    const std::string &name = property->get("name").as_text(), &type = property->get("type").as_text();
    if (!is_meant(name)) continue;
    const Value value = value_of_property(*property);
    if (name == "level_next")
      set_next_level(name, type, value);
    else if (!value.defined())
      warn_of_nothing_in(name);
    else if (fits(name, type))
      set_global_for_this_game(name, value);
    else
      report_fault("ERROR! Can't write '" + name + "' parameter into variable!");
  }
}

}  // namespace

void set_globals_using_array_of_structs(const Value& properties) {
  set_globals(properties, [](const std::string&) { return true; });
}

void set_globals_before_the_level(const Value& properties, bool for_saved_game) {
  set_globals(properties, [=](const std::string& name) {
    return !is_set_as_levels_begin(name) && (!for_saved_game || is_lost_on_the_way_back(name));
  });
}

void set_globals_of_begun_level(const Value& properties) { set_globals(properties, is_set_as_levels_begin); }

#include "save/saved_globals.h"

#include <string>

#include "console/complex_commands.h"
#include "console/globals_console.h"
#include "core/globals_game.h"
#include "core/hold.h"
#include "level/personal_hell.h"
#include "runtime/dialog.h"
#include "runtime/error.h"
#include "runtime/globals.h"
#include "save/lookups.h"
#include "save/saved_value.h"

namespace {

constexpr const char* of_maps = "variables_of_maps";

bool is_meter(std::string_view name) {
  return name == "player_sanity" || name == "player_toxins" || name == "player_health";
}

Value value_to_save(const std::string& name) {
  if (name == "sequence_enabled") return SceneHold::is_set();
  // A load ends the recovery: what the heart still gives back would be lost.
  Value value = name == "player_sanity" ? sanity_after_recovery_from_hell() : saved_value(globals::get(name));
  // Nobody is saved dead.
  return is_meter(name) && value.number() < 1 ? Value(1) : value;
}

// The map is known before its room is entered, and who has switched off achievements by hand doesn't get them back.
bool is_left_alone(std::string_view name) {
  return name == "custommap_name" || name == "custommap_folder" ||
         (name == "game_disable_achievements" && global::console_complex_commands_enabled);
}

void read_global(const Record& stat_data, const std::string& name, SaveOrigin origin) {
  if (is_left_alone(name)) return;
  if (name == "entry_custommap_name") return globals::set(name, struct_get_protected(stat_data, name, ""));
  const Value* saved = stat_data.find(name);
  const bool must_be_there = origin == SaveOrigin::this_build && name != "level_next";
  if (!saved && must_be_there) throw Error("The file lacks \"" + name + "\"");
  if (saved && saved->defined()) {
    if (name == "sequence_enabled")
      SceneHold::set(saved->truth());  // a title may stand over it
    else
      globals::set(name, *saved);
  }
  if (name == "console_complex_commands_enabled_not_manually" &&
      global::console_complex_commands_enabled_not_manually)
    enable_complex_commands("com_com_refresh_by_level_loding");
}

}  // namespace

const std::vector<std::string>& saved_globals() {
  static const std::vector<std::string> saved = [] {
    std::vector<std::string> names = globals::names();
    std::erase_if(names, [](const std::string& name) { return !globals::traits(name).saved; });
    return names;
  }();
  return saved;
}

void game_nsave_globals(Record& stat_data) {
  for (const std::string& name : saved_globals()) stat_data[name] = value_to_save(name);
  stat_data[of_maps] = saved_value(set_by_maps());
}

void game_nload_globals(Record& stat_data, SaveOrigin origin) {
  for (const std::string& name : saved_globals()) {
    try {
      read_global(stat_data, name, origin);
    } catch (const std::exception& fault) {
      debug::log("Catched error while reading save file \n" + std::string(fault.what()));
      debug::log("Nulling variable " + name);
      stat_data[name] = 0;
      globals::set(name, 0);
      global::game_events_log->push_back("global_" + name + "_nulling");
    }
  }
  if (const Record* variables = stat_data.get(of_maps).as_record()) set_again(*variables);  // older files lack them
}

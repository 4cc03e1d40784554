#include "entities/world/changelevel_entity.h"

#include "core/custom_maps.h"
#include "core/globals_game.h"
#include "core/message_box.h"
#include "custommap/globals_custommap.h"
#include "entities/assets/asset_path.h"
#include "level/controller_object.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/globals_stats.h"
#include "level/room_changes.h"
#include "player/meters.h"
#include "runtime/dialog.h"
#include "runtime/files.h"
#include "runtime/room.h"
#include "save/globals_save.h"
#include "world/levelflow/level_exit.h"

using namespace global;

namespace {

// Whoever begins in a doorway that leads to another one would be passed to and fro for ever, with no time to pause or
// leave.
bool is_passed_on_and_on() {
  constexpr double second = 30;
  constexpr int most = 5;
  static int in_a_row = 0;
  in_a_row = stats_time < second && !entry_custommap_name.empty() ? in_a_row + 1 : 0;
  return in_a_row > most;
}

}  // namespace

// True when the game may go on to it. Otherwise the player stays in this map, or the run ends here.
bool ChangelevelEntity::load_next_map() {
  const std::string path = get_file_dir_of_asset("maps", e_assets_folder, e_level_next, "tmj", e_assets_folder_entry);
  if (!files::exists(path)) {
    if (level_room(e_level_next))
      finish_run();  // a level of the game that became a map leads nowhere further by itself
    else
      report_fault("Can't find next custommap \"" + e_level_next + "\" in e_assets_folder\"" + e_assets_folder +
                   "\"!\nFile path: " + path);
    return false;
  }
  if (is_passed_on_and_on()) {
    show_message_smart("\"" + custommap_name + "\" leads on to \"" + path +
                       "\" as soon as it begins, and so did the custommaps before it. Does the player begin in a doorway?");
    return false;
  }
  if (!custommap_load(path)) {
    show_message_smart("Failed to load next custommap \"" + path + "\"");
    return false;
  }
  debug::log("File path: " + path);
  debug::log("Loading next custommap \"" + path + "\"");
  game_events_log->push_back("custommap_started_as_next_custommap");
  game_autosave_block = true;
  if (entry_custommap_name.empty()) entry_custommap_name = custommap_name;
  e_changelevel_type = 1;
  return true;
}

void ChangelevelEntity::on_activate() {
  if (!player_alive() || room::ending()) return;  // whoever leaves is led nowhere else
  if (gamemode_arcade && gamemode_custommap) {
    if (!load_next_map()) return;
    level_next = "rm_custommap";
  } else if (!e_level_next.empty()) {
    set_level_next(e_level_next);
  }
  arcade_score += level_lantern ? 2000 : 1000;
  if (auto* controller = first<ControllerObject>()) controller->level_completed = true;
  count_finished_level();
  if (e_changelevel_type != 1) return;  // the level fades to its figures, which lead on
  switch_on_all();
  suppress_room_goto(level_next);
}

#include "console/console_command.h"
#include "console/leave_room.h"
#include "core/globals_game.h"
#include "core/level_music.h"
#include "core/preferences.h"
#include "custommap/custommap.h"
#include "custommap/globals_custommap.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/new_game.h"
#include "level/room_changes.h"
#include "player/meters.h"
#include "runtime/dialog.h"
#include "runtime/room.h"
#include "save/globals_save.h"

using namespace global;

// The level anew, or the last custom map.

namespace {

bool refuse_map() {
  suppress_room_goto("rm_menu_main");
  return false;
}

// The map in which the player is, not the first of its chain. Later maps of a chain keep what was found before them.
bool restart_map(ConsoleLine& line) {
  if (!custommap_load_from_anywhere()) return refuse_map();
  if (entry_custommap_name.empty()) {
    const Value choices = set_by_maps();
    enter_custommap_as_new_game();
    if (!line.typed()) set_again(*choices.as_record());  // a map's script begins the map anew by what it has set
    return true;
  }
  game_autosave_block = true;
  refresh_stats();
  line.mark_cheat();
  suppress_room_goto("rm_custommap");
  return true;
}

bool restart(ConsoleLine& line) {
  if (room::current() == Room("rm_custommap")) return restart_map(line);
  silence_stopped_world();
  refresh_stats();
  line.mark_cheat();
  suppress_room_restart();
  return true;
}

struct LastCustommap {
  std::string name = config_last_custommap_name, folder = config_last_custommap_folder,
              entry = config_last_entry_custommap_name;
  bool operator==(const LastCustommap&) const = default;
};

void choose_last_custommap() {
  const LastCustommap known;
  config_load();
  const LastCustommap last;
  if (custommap_name == "dev_custommap" || custommap_name.empty() || last != known) {
    custommap_name = last.name;
    custommap_folder = last.folder;
    entry_custommap_name = last.entry;
    debug::log("//---------- Fetching last session custommap info ----------//");
  } else {
    debug::log("//---------- Using last runned custommap info ----------//");
  }
  debug::log("Map path: " + custommap_name);
  debug::log("Map folder: " + custommap_folder);
}

bool play_last_custommap(ConsoleLine&) {
  choose_last_custommap();
  game_music_stop();
  silence_stopped_world();
  go_back_to_first_map_of_chain();
  if (!custommap_load_from_anywhere()) return refuse_map();
  gamemode_arcade = gamemode_custommap = true;
  sequence_enabled = false;
  game_events_log->emplace_back("custommap_started_from_console");
  enter_custommap_as_new_game();
  return true;
}

const ConsoleCommands play_again_commands{{
    {.words = {"restart", "рестарт", "перезапуск"}, .cheat = Cheat::by_itself, .run = restart},
    {.words = {"cus", "custommap", "map custommap", "кастомка", "кас", "карта кастомка"}, .run = play_last_custommap},
}};

}  // namespace

#include "core/saved_games.h"

#include <string>

#include "core/globals_game.h"
#include "core/message_box.h"
#include "core/service_statistics.h"
#include "custommap/custommap.h"
#include "custommap/globals_custommap.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/new_game.h"
#include "level/personal_hell.h"
#include "level/room_changes.h"
#include "runtime/dialog.h"
#include "runtime/files.h"
#include "runtime/json.h"
#include "runtime/room.h"
#include "runtime/room_luck.h"
#include "runtime/sound.h"
#include "save/globals_save.h"
#include "save/lookups.h"

namespace {

// Nobody comes back from a menu or a loading screen that a file names.
bool is_saved_in(const std::string& room) { return room == "rm_custommap" || room::map_class(room) == "level"; }

// What keeps the parsed file from being a saved game; "" when nothing does.
std::string fault_of(const Value& file) {
  const std::string broken = "Your save file is broken or outdated.";
  const List* parts = file.as_list();
  if (!parts) return broken;
  const auto is_record = [&](std::size_t part) { return part < parts->size() && (*parts)[part].as_record(); };
  if (!is_record(0)) return "Error! stat_data is not a struct!";
  if (!is_record(1)) return "Error! level_data is not a struct!";
  return is_saved_in((*parts)[0].as_record()->get("room").as_text()) ? "" : broken;
}

// The way out of the hell that the save was made in. One of another game would lead into that.
void restore_personal_hell(const Record& stat_data) {
  const std::string memories = struct_get_protected(stat_data, "personal_hell_memories", "").text();
  const bool written = !memories.empty() && files::write(personal_hell_file, memories);
  if (!written) {
    debug::log("Empty personal hell memories !");
    global::game_events_log->push_back("personal_hell_memory_lost");
    files::remove(personal_hell_file);
  }
  if (!written && !memories.empty())
    show_message_smart("ERROR! The way back from the personal hell is lost. The file can't be written: " +
                       std::string(personal_hell_file));
  const auto size = [&](const char* name) {
    return struct_get_protected(stat_data, name, globals::get(name)).number();
  };
  room::resize("rm_level_personalHell", size("level_personal_hell_width"), size("level_personal_hell_height"));
}

}  // namespace

bool game_nload(std::string_view path) {
  const auto text = files::read_text(path);
  if (!text) return false;
  const Value file = json::parse(*text).value;
  if (const std::string fault = fault_of(file); !fault.empty()) {
    show_message_smart(fault);
    return false;
  }

  using namespace global;
  tell_custommap_of_its_end();
  sound::stop_all();
  stat_data = file.as_list()->at(0).record_ref();
  level_data = file.as_list()->at(1).record_ref();
  game_loading_file = path;
  if (path != personal_hell_file) end_recovery_from_hell();
  const Record& stats = *stat_data;
  forget_maps();
  const bool custom_map = stats.get("gamemode_custommap").truth();
  if (custom_map) {
    custommap_name = stats.get("custommap_name").text();
    custommap_folder = stats.get("custommap_folder").text();
    entry_custommap_name = stats.get("entry_custommap_name").text();
    if (!custommap_load_from_anywhere()) {
      show_message_smart("Map '" + custommap_name + "' not found!");
      suppress_room_goto("rm_menu_main");
      return false;
    }
  }
  if (!personal_return) count_statistic("STAT_LOADS");
  game_loading_progress = true;
  const Room room = Room::named(stats.get("room").text());
  // The room begins by the rules of the saved game: they say who is seen in it.
  gamemode_arcade = stats.get("gamemode_arcade").truth();
  gamemode_custommap = custom_map;
  if (room == Room("rm_level_personalHell")) restore_personal_hell(stats);
  room::make_next_with(stats.get("room_luck").text());  // older files don't know it
  suppress_room_goto(room);
  return true;
}

#include "core/saved_games.h"

#include <algorithm>

#include "core/globals_game.h"
#include "level/controller_object.h"
#include "level/globals_scenario.h"
#include "level/personal_hell.h"
#include "player/cursor_object.h"
#include "player/globals_inventory.h"
#include "player/player_object.h"
#include "runtime/dialog.h"
#include "runtime/files.h"
#include "runtime/json.h"
#include "runtime/room.h"
#include "runtime/room_luck.h"
#include "save/globals_save.h"
#include "save/room_entities.h"
#include "save/room_instances.h"
#include "save/saved_globals.h"
#include "save/saved_value.h"
#include "save/stat_members.h"
#include "world/levelflow/scripted_sequence_object.h"

namespace {

template <class Members>
void write_members(Record& stat_data, const Instance& of, const Members& members) {
  for (const StatMember& member : members) stat_data[member.key] = saved_value(of.get(member.variable));
}

void write_numbered(Record& stat_data, const std::string& key, const List& list, std::size_t count) {
  for (std::size_t i = 0; i < count; ++i) stat_data[key + std::to_string(i)] = saved_value(list[i]);
}

// Maps may have made the list longer; the rest isn't the game's.
void write_scenario(Record& stat_data, const std::string& key, const List& list) {
  write_numbered(stat_data, key, list, std::min<std::size_t>(list.size(), scenario_entries));
}

void write_colors(Record& stat_data, const std::string& key, const List& colors) {
  stat_data[key + "_num"] = colors.size();
  write_numbered(stat_data, key, colors, colors.size());
}

// A save of the personal hell holds the way out of it: the whole file that leads back.
std::string personal_hell_memories() {
  if (!in_personal_hell()) return "";
  const auto forget = [](const char* why) {
    debug::log("Empty or non uglified personal hell memories !");
    global::game_events_log->push_back(why);
    return "";
  };
  const auto text = files::read_text(personal_hell_file);
  if (!text) return forget("personal_hell_memory_absense");
  const std::vector<std::string> lines = files::lines_of(*text);
  return lines.size() == 1 && !lines[0].empty() ? lines[0] : forget("personal_hell_memory_corruption");
}

Value game_nsave_room() {
  Value level_data = Value::record();
  (*level_data.as_record())[room::name() + "_entities"] = game_nsave_room_entities();
  (*level_data.as_record())[room::name() + "_instances"] = game_nsave_room_instances();
  global::game_events_log->push_back("saved");
  return level_data;
}

Value stats_of_the_game() {
  Value stats = Value::record();
  Record& stat_data = *stats.as_record();
  stat_data["room"] = room::name();
  stat_data["room_luck"] = room::luck();
  if (const PlayerObject* player = first<PlayerObject>()) {
    write_members(stat_data, *player, player_members);
    write_members(stat_data, *player, late_player_members);
  }
  write_colors(stat_data, "inventory_key_custom", *global::inventory_key_custom);
  if (const CursorObject* cursor = first<CursorObject>()) {
    stat_data["cursor_x"] = cursor->x();
    stat_data["cursor_y"] = cursor->y();
  }
  if (const ControllerObject* level = first<ControllerObject>()) {
    write_colors(stat_data, "hud_key_custom", *level->hud.hud_key_custom);
    write_members(stat_data, *level, controller_members);
  }
  if (const ScriptedSequenceObject* director = first<ScriptedSequenceObject>()) {
    stat_data["scriptedSequence_x"] = director->x();
    stat_data["scriptedSequence_y"] = director->y();
    write_scenario(stat_data, "scriptedSequence_scene", *director->scene);
    write_scenario(stat_data, "scriptedSequence_scenario_timer", *director->scenario_timer);
  }
  write_scenario(stat_data, "scenario_consequence", *global::scenario_consequence);
  stat_data["personal_hell_memories"] = personal_hell_memories();
  game_nsave_globals(stat_data);
  return stats;
}

}  // namespace

bool game_nsave(const std::string& path) {
  const Value level_data = game_nsave_room();
  std::string text = json::write(Value::list({stats_of_the_game(), level_data}));
  text += '\0';
  if (!files::write(path, text)) return false;
  global::game_last_save_file = path;
  return true;
}

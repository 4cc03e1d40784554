#include "save/game_nload_room.h"

#include <algorithm>
#include <string>
#include <utility>

#include "core/globals_game.h"
#include "core/message_box.h"
#include "core/saved_games.h"
#include "core/version.h"
#include "entities/observers.h"
#include "level/controller_object.h"
#include "level/globals_achievements.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/globals_scenario.h"
#include "level/globals_stats.h"
#include "level/room_changes.h"
#include "player/globals_inventory.h"
#include "player/player_object.h"
#include "render/camera_helpers.h"
#include "runtime/collision.h"
#include "runtime/dialog.h"
#include "runtime/error.h"
#include "runtime/files.h"
#include "runtime/room.h"
#include "save/globals_save.h"
#include "save/lookups.h"
#include "save/room_entities.h"
#include "save/room_instances.h"
#include "save/saved_globals.h"
#include "save/stat_members.h"
#include "world/levelflow/changelevel_object.h"
#include "world/levelflow/scripted_sequence_object.h"
#include "world/levelflow/steammachinetrigger_object.h"
#include "world/walls/legacy_exit_solid.h"
#include "world/walls/walls.h"
#include "world/ways/checkbox_object.h"
#include "world/ways/put_elsewhere.h"

using namespace global;

namespace {

const Value& member(const Record& stats, std::string_view key) {
  if (const Value* found = stats.find(key)) return *found;
  throw Error("The file lacks \"" + std::string(key) + "\"");
}

template <class Members>
void restore(Instance& thing, const Record& stats, const Members& members) {
  for (const auto& [key, variable] : members)
    if (const Value& saved = member(stats, key); saved.defined()) thing.set(variable, saved);
}

void restore_player(PlayerObject& player, const Record& stats) {
  restore(player, stats, player_members);
  forget_way_here(player);
  player.set("e_term_sprite", struct_get_protected(stats, "player_e_term_sprite", player.e_sprite));
  player.set("e_assets_folder", struct_get_protected(stats, "player_e_assets_folder", player.e_assets_folder));
  player.dress();  // older saves forgot to
  player.set("player_sigil_buff", struct_get_protected(stats, "player_sigil_buff", 0));
  player.set("scarf_enabled", struct_get_protected(stats, "player_scarf_enabled", false));
  if (!collision::point<CheckboxObject>(player.x, player.y) || collision::point<SolidwallObject>(player.x, player.y))
    legacy_exit_solid(player);
  if (!sequence_enabled) player.stand();
  set_camera_and_cursor_to_player();
}

ListRef colors(const Record& stats, const std::string& key) {
  const auto colors = std::make_shared<List>();
  const int count = std::min(member(stats, key + "_num").whole(), static_cast<int>(stats.size()));
  for (int i = 0; i < count; ++i)
    if (const Value& color = stats.get(key + std::to_string(i)); color.defined()) colors->push_back(color);
  return colors;
}

void restore_scenario(const ListRef& list, const Record& stats, const std::string& key) {
  for (int i = 0; i < scenario_entries; ++i)
    ScriptedSequenceObject::entry(list, static_cast<std::size_t>(i)) =
        struct_get_protected(stats, key + std::to_string(i), 0);
}

void restore_those_that_exist_once(const Record& stats) {
  for (PlayerObject& player : all<PlayerObject>())
    if (gamemode_custommap && !stats.has(player_members[0].key))
      player.destroy();  // the map's scene had taken them away
    else
      restore_player(player, stats);
  inventory_key_custom = colors(stats, "inventory_key_custom");
  for (ControllerObject& level : all<ControllerObject>()) {
    level.hud.hud_key_custom = colors(stats, "hud_key_custom");
    restore(level, stats, controller_members);
    level.saving.onsave_index = 0;
    level.saving.game_save_progress = false;
  }
  for (ScriptedSequenceObject& director : all<ScriptedSequenceObject>()) {
    director.put_at(member(stats, "scriptedSequence_x").number(), member(stats, "scriptedSequence_y").number());
    restore_scenario(director.scene, stats, "scriptedSequence_scene");
    restore_scenario(director.scenario_timer, stats, "scriptedSequence_scenario_timer");
  }
  restore_scenario(scenario_consequence, stats, "scenario_consequence");
}

// In a custom map the exits of its file have turned into the holes that the save knows.
void remove_exits() {
  destroy_all<ChangelevelObject, SteammachinetriggerObject>();
}

// The player goes on with what they own, from the level's start. A custom map is none to go on with.
void recover(Record& stats, const std::string& logged_fault, const std::string& event) {
  debug::log(logged_fault);
  game_events_log->push_back(event);
  const std::string message = "Your save file is broken or outdated.";
  if (gamemode_custommap) {
    show_message_smart(message);
    return suppress_room_goto("rm_menu_main");
  }
  show_message_smart(message + "\nWe'll keep your inventory but the current level will be restarted.");
  game_nload_globals(stats, SaveOrigin::other_build);
  if (!personal_return) game_last_save_file = game_loading_file;  // a death must not lead into the game before
  game_autosave_block = true;
  suppress_room_restart();
}

bool restore_room(Record& stats, const Record& level, SaveOrigin origin) {
  const std::string suffix = origin == SaveOrigin::this_build ? "()'" : "_protected()'";
  bool complete = true;
  const auto check = [&](bool done, const char* part) {
    if (done) return;
    complete = false;
    const std::string fault = part + suffix + " is not a struct!";
    recover(stats, "Error while loading: " + fault, "handled_broken_save - " + fault);
  };
  check(game_nload_room_instances(level.get(room::name() + "_instances"), origin),
        "'instance_struct' in 'game_nload_room_instances");
  check(game_nload_room_entities(level.get(room::name() + "_entities"), origin),
        "'entities_struct' in 'game_nload_room_entities");
  return complete;
}

// Events that observers may wait for, and what the game remembers of the load.
void announce_load() {
  observers_act_to(GameEvent::load_any);
  if (personal_return) {
    stats_time_total += stats_time_personal;
    observers_act_to(GameEvent::load_personal_hell);
    stats_time_personal = 0;
  } else {
    observers_act_to(GameEvent::load_manual);
    achiev_stat_loadOnce = true;
    game_last_save_file = game_loading_file;
  }
}

}  // namespace

void game_nload_room() {
  if (!stat_data || !level_data) return;  // a map or a script has only said that a game waits
  const RecordRef stats_ref = std::move(stat_data), level = std::move(level_data);
  Record& stats = *stats_ref;
  const bool same_build = struct_get_protected(stats, "build_version", build_version) == Value(build_version);
  const SaveOrigin origin = same_build ? SaveOrigin::this_build : SaveOrigin::other_build;
  if (!same_build) debug::log("This save file was made in a different version. Launching the adapter...");

  bool complete;
  try {
    restore_those_that_exist_once(stats);
    if (stats.get("gamemode_custommap").truth()) remove_exits();
    complete = restore_room(stats, *level, origin);
  } catch (const std::exception& fault) {
    return recover(stats, "Catched unhandled error while reading save file\n" + std::string(fault.what()),
                   "other_broken_save - " + std::string(fault.what()));
  }
  // Last: making and removing things has moved the level's goals.
  game_nload_globals(stats, origin);
  observer_clear_bits = 0;  // those were seen in another room
  game_events_log->push_back("globals_loaded");
  version_initialize();
  if (game_loading_file == personal_hell_file) files::remove(personal_hell_file);
  announce_load();
  game_events_log->push_back(complete ? "fully_loaded_without_critical_errors"
                                      : "fully_loaded_but_file_have_bad_parts");
}

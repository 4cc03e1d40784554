#include <algorithm>

#include "console/console_command.h"
#include "console/dev_gameconsole_object.h"
#include "console/leave_room.h"
#include "core/globals_game.h"
#include "core/level_music.h"
#include "core/message_box.h"
#include "core/preferences.h"
#include "custommap/custommap.h"
#include "custommap/globals_custommap.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/globals_scenario.h"
#include "level/globals_stats.h"
#include "level/room_changes.h"
#include "level/seasonal_events.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "runtime/dialog.h"
#include "runtime/program.h"
#include "runtime/room.h"
#include "save/globals_save.h"
#include "world/levelflow/scripted_sequence_object.h"

using namespace global;

// Through the campaign, to any of its levels, and into the last custom map.

namespace {

// The same room is the way home at the beginning of the story, and the morning after at one of its ends.
enum class Intro { way_home, final_a };

Room intro(Intro which) {
  storage01 = which == Intro::final_a ? 1 : 0;
  ScriptedSequenceObject::entry(scenario_consequence, 4) = storage01;
  return "rm_level_intro";
}

bool is(const Value& storage, double value) { return storage.number() == value; }

bool jump(Room level) {
  gamemode_custommap = false;
  leave_for(level);
  return true;
}

bool jump_to_graveyard(int variant) {
  storage07 = variant;
  return jump("rm_level_graveyard");
}

bool debug_intro(Intro which) {
  if (gamemode_arcade) {
    show_message_smart("Error: this command work only in story mode.");
    return false;
  }
  storage08 = true;
  return jump(intro(which));
}

bool jump_to_ending() {
  const bool murderer = stats_kills_total + stats_soulkill_total > stats_soulsave_total + 20;
  storage02 = murderer || is(storage00, 1) || player_maniac_state ? 0 : 1;
  return jump("rm_level_final");
}

// A step leads from each of these to its neighbour.
constexpr Room journey[] = {"rm_menu_main",       "rm_level_intro",       "rm_level_mansion",   "rm_level_industrial",
                            "rm_level_cave",      "rm_level_crystal",     "rm_level_graveyard", "rm_level_factory",
                            "rm_level_cathedral", "rm_level_pandemonium", "rm_level_organ"};

Room neighbour(int steps) {
  const auto here = std::ranges::find(journey, room::current());
  if (here == std::end(journey)) return {};
  const Room there = here[steps];
  return there == Room("rm_level_intro") ? intro(Intro::way_home) : there;
}

Room ask_for_ending(bool forward) {
  if (dialog::question("DEBUG : final a?")) return forward ? intro(Intro::final_a) : Room("rm_level_outro");
  const bool good = dialog::question("DEBUG : good ending?");
  storage00 = good ? 0 : 1;
  storage02 = good ? 1 : 0;
  return "rm_level_final";
}

Room next_room() {
  const Room here = room::current();
  if (here == Room("rm_level_intro") && is(storage01, 1)) return "rm_level_outro";
  if (here == Room("rm_level_organ")) return ask_for_ending(true);
  if (here == Room("rm_level_final")) return is(storage02, 1) ? Room("rm_credits") : Room("rm_level_outro");
  if (here == Room("rm_level_outro")) return "rm_credits";
  if (here == Room("rm_credits")) return "rm_menu_totalstats";
  return neighbour(1);
}

Room previous_room() {
  const Room here = room::current();
  if (here == Room("rm_menu_main")) return "rm_disclaimer";
  if (here == Room("rm_level_intro") && is(storage01, 1)) return "rm_level_organ";
  if (here == Room("rm_level_final")) return "rm_level_organ";
  if (here == Room("rm_level_outro")) return intro(Intro::final_a);
  if (here == Room("rm_credits")) return ask_for_ending(false);
  if (here == Room("rm_menu_totalstats")) return "rm_credits";
  return neighbour(-1);
}

bool step_to(Room there) {
  if (!there) return false;
  leave_for(there);
  return true;
}

bool refuse_map() {
  suppress_room_goto("rm_menu_main");
  return false;
}

// The map in which the player is, not the first of its chain. Later maps of a chain keep what was found before them.
bool restart_map(ConsoleLine& line) {
  if (!custommap_load_from_anywhere()) return refuse_map();
  if (entry_custommap_name.empty()) {
    enter_custommap_as_new_game();
    return true;
  }
  game_autosave_block = true;
  refresh_stats();
  line.console.console_cheat_set();
  suppress_room_goto("rm_custommap");
  return true;
}

bool restart(ConsoleLine& line) {
  if (room::current() == Room("rm_custommap")) return restart_map(line);
  silence_stopped_world();
  refresh_stats();
  line.console.console_cheat_set();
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

bool enter_import_room(ConsoleLine&) {
  game_music_stop();
  gamemode_arcade = dialog::question("DEBUG : arcade ?");
  gamemode_custommap = dialog::question("DEBUG : custommap ?");
  silence_stopped_world();
  suppress_room_goto("rm_import_from_tiled");
  return true;
}

bool send_lanterns(ConsoleLine&) {
  event_lanterns_start();
  for (ScriptedSequenceObject& director : all<ScriptedSequenceObject>()) director[arcade_scene::invasion] = 1;
  return true;
}

bool finish_run(ConsoleLine&) {
  suppress_room_goto("rm_menu_totalstats");
  return true;
}

bool quit(ConsoleLine&) {
  silence_stopped_world();
  program::end();
  return true;
}

const ConsoleCommands table{{
    {.words = {"restart", "рестарт", "перезапуск"}, .cheat = Cheat::by_itself, .run = restart},
    {.words = {"quit", "exit", "выход", "ragequit"}, .run = quit},
    {.words = {"finish run", "go to stats", "пройти игру"}, .run = finish_run},
    {.words = {"lanterns", "светлячки"}, .arcade_only = true, .cheat = Cheat::marks, .run = send_lanterns},
    {.words = {"map steammachine", "map factory", "карта машина"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return jump("rm_level_factory"); }},
    {.words = {"map mansion", "карта усадьба"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return jump("rm_level_mansion"); }},
    {.words = {"map intro", "карта начало"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return jump(intro(Intro::way_home)); }},
    {.words = {"debug intro", "отладка начала", "отладка начало"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return debug_intro(Intro::way_home); }},
    {.words = {"map industrial", "карта завод"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return jump("rm_level_industrial"); }},
    {.words = {"map gestas", "карта гестас"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return jump("rm_level_balet"); }},
    {.words = {"map cave", "карта пещера"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return jump("rm_level_cave"); }},
    {.words = {"map crystal", "карта кристалы"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return jump("rm_level_crystal"); }},
    {.words = {"map graveyard", "карта кладбище"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return jump_to_graveyard(0); }},
    {.words = {"map lanterns", "карта светлячки"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return jump_to_graveyard(100); }},
    {.words = {"map cathedral", "карта собор"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return jump("rm_level_cathedral"); }},
    {.words = {"map pandemonium", "map hell", "карта ад", "карта пандемониум"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return jump("rm_level_pandemonium"); }},
    {.words = {"map organ", "карта орган"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return jump("rm_level_organ"); }},
    {.words = {"map final a", "карта финал а"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return jump(intro(Intro::final_a)); }},
    {.words = {"debug final a", "отладка финал а", "отладка финала а"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return debug_intro(Intro::final_a); }},
    {.words = {"map final b", "карта финал б"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return jump_to_ending(); }},
    {.words = {"map tiled", "карта тайлид"}, .run = enter_import_room},
    {.words = {"map next", "mp n", "карта следующая", "следующая карта", "вперед", "вперёд"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return step_to(next_room()); }},
    {.words = {"map previous", "mp p", "карта прошлая", "прошлая карта", "назад"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return step_to(previous_room()); }},
    {.words = {"cus", "custommap", "map custommap", "кастомка", "кас", "карта кастомка"}, .run = play_last_custommap},
    {.words = {"credits", "титры"}, .cheat = Cheat::marks, .run = [](ConsoleLine&) { return step_to("rm_credits"); }},
    {.words = {"event a", "event christmass", "событие а", "рождество", "christmass"},
     .run = just<event_christmas_start>},
}};

}  // namespace

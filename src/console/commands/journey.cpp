#include <algorithm>

#include "console/console_command.h"
#include "console/leave_room.h"
#include "core/message_box.h"
#include "level/campaign.h"
#include "level/globals_gamemode.h"
#include "level/globals_scenario.h"
#include "level/globals_stats.h"
#include "level/room_changes.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "runtime/dialog.h"
#include "runtime/program.h"
#include "runtime/room.h"
#include "world/levelflow/scripted_sequence_object.h"

using namespace global;

// Through the campaign, to any of its levels, and out of the game.

namespace {

// The same room is the way home at the beginning of the story, and the morning after at one of its ends.
enum class Intro { way_home, final_a };

Room intro(Intro which) {
  storage01 = which == Intro::final_a ? 1 : 0;
  ScriptedSequenceObject::entry(scenario_consequence, 4) = storage01;
  return "rm_level_intro";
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

bool jump_to_ending(ConsoleLine&) {
  update_self_defence();
  storage02 = !stats_self_defence || storage00.number() == 1 || player_maniac_state ? 0 : 1;
  return jump("rm_level_final");
}

Room ask_for_ending(bool forward) {
  if (dialog::question("DEBUG : final a?")) return forward ? intro(Intro::final_a) : Room("rm_level_outro");
  const bool good = dialog::question("DEBUG : good ending?");
  storage00 = good ? 0 : 1;
  storage02 = good ? 1 : 0;
  return "rm_level_final";
}

Room neighbour(int steps) {
  const Level* here = level_in(room::current());
  return here ? here[steps].room : Room();
}

bool is_morning_after() { return room::current() == Room("rm_level_intro") && storage01.number() == 1; }

Room next_room() {
  const Room here = room::current();
  if (here == Room("rm_menu_main")) return intro(Intro::way_home);
  if (is_morning_after()) return "rm_level_outro";
  if (here == Room("rm_level_organ")) return ask_for_ending(true);
  if (here == Room("rm_level_final")) return storage02.number() == 1 ? Room("rm_credits") : Room("rm_level_outro");
  if (here == Room("rm_level_outro")) return "rm_credits";
  if (here == Room("rm_credits")) return "rm_menu_totalstats";
  return neighbour(1);
}

Room previous_room() {
  const Room here = room::current();
  if (here == Room("rm_menu_main")) return "rm_disclaimer";
  if (is_morning_after()) return "rm_level_organ";
  if (here == Room("rm_level_intro")) return "rm_menu_main";
  if (here == Room("rm_level_mansion")) return intro(Intro::way_home);
  if (here == Room("rm_level_outro")) return intro(Intro::final_a);
  if (here == Room("rm_credits")) return ask_for_ending(false);
  if (here == Room("rm_menu_totalstats")) return "rm_credits";
  return neighbour(-1);
}

bool step_to(Room there) { return there && leave_for(there); }

bool finish_run(ConsoleLine&) {
  suppress_room_goto("rm_menu_totalstats");
  return true;
}

bool quit(ConsoleLine&) {
  silence_stopped_world();
  program::end();
  return true;
}

const ConsoleCommands journey_commands{{
    {.words = {"quit", "exit", "выход", "ragequit"}, .run = quit},
    {.words = {"finish run", "go to stats", "пройти игру"}, .run = finish_run},
    {.words = {"map intro", "карта начало"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return jump(intro(Intro::way_home)); }},
    {.words = {"debug intro", "отладка начала", "отладка начало"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return debug_intro(Intro::way_home); }},
    {.words = {"map mansion", "карта усадьба"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return jump("rm_level_mansion"); }},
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
    {.words = {"map steammachine", "map factory", "карта машина"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return jump("rm_level_factory"); }},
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
    {.words = {"map final b", "карта финал б"}, .cheat = Cheat::marks, .run = jump_to_ending},
    {.words = {"credits", "титры"}, .cheat = Cheat::marks, .run = [](ConsoleLine&) { return leave_for("rm_credits"); }},
    {.words = {"map next", "mp n", "карта следующая", "следующая карта", "вперед", "вперёд"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return step_to(next_room()); }},
    {.words = {"map previous", "mp p", "карта прошлая", "прошлая карта", "назад"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return step_to(previous_room()); }},
}};

}  // namespace

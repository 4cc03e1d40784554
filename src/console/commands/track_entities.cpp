#include "console/console_command.h"
#include "core/entities_log.h"
#include "core/preferences.h"
#include "entities/tracking.h"

using namespace global;

// Which map entities were set off: a list on the screen, or a file.

namespace {

namespace tracking {
enum : int { off, everywhere, on_screen, in_file };
}

// Asking for the mode in force ends it.
bool track(int mode) {
  if (mode == tracking::off || mode == config_track_entities) {
    log_to_entities_file("DISABLING");
    config_track_entities = tracking::off;
  } else {
    config_track_entities = mode;
    log_to_entities_file("ENABLING");
  }
  config_save();
  return true;
}

bool forget_tracked_entities(ConsoleLine&) {
  tracked_entities = std::make_shared<List>();
  return true;
}

const ConsoleCommands track_entities_commands{{
    {.words = {"track entities file", "track entity file", "отслеживать энтити файл", "tr ent f", "отсл ент ф"},
     .run = [](ConsoleLine&) { return track(tracking::in_file); }},
    {.words = {"track entities screen", "track entity screen", "отслеживать энтити экран", "tr ent s", "отсл ент э"},
     .run = [](ConsoleLine&) { return track(tracking::on_screen); }},
    {.words = {"track entities all", "track entity all", "track entities", "track entity", "отслеживать энтити все",
               "отслеживать энтити", "tr ent a", "отсл ент в", "tr ent", "отсл ент"},
     .run = [](ConsoleLine&) { return track(tracking::everywhere); }},
    {.words = {"track entities disable", "track entity disable", "отслеживать энтити отключить", "tr ent d",
               "отсл ент о"},
     .run = [](ConsoleLine&) { return track(tracking::off); }},
    {.words = {"track entities clear", "track entity clear", "отслеживать энтити очистить", "tr ent c", "отсл ент с"},
     .run = forget_tracked_entities},
}};

}  // namespace

#include "console/console_command.h"
#include "level/scene_state.h"
#include "level/seasonal_events.h"
#include "world/levelflow/scripted_sequence_object.h"

namespace {

bool send_lanterns(ConsoleLine&) {
  event_lanterns_start();
  for (ScriptedSequenceObject& director : all<ScriptedSequenceObject>()) director[arcade_scene::invasion] = 1;
  return true;
}

const ConsoleCommands events_commands{{
    {.words = {"lanterns", "светлячки"}, .arcade_only = true, .cheat = Cheat::marks, .run = send_lanterns},
    {.words = {"event a", "event christmass", "событие а", "рождество", "christmass"},
     .run = just<event_christmas_start>},
}};

}  // namespace

#include <filesystem>
#include <iostream>
#include <string>

#include "console/dev_gameconsole_object.h"
#include "core/console.h"
#include "core/program/game.h"
#include "entities/entity_object.h"
#include "level/room_changes.h"
#include "runtime/machine.h"
#include "runtime/scenario/scenario.h"

// The whole road of a typed line: the letters, Enter, a frame in which the world wakes, and the one that runs the line.
static void type_a_line(const std::string& line, const std::function<void()>& frame) {
  open_console();
  machine::input::text(line);
  frame();
  if (DevGameconsoleObject* console = first<DevGameconsoleObject>()) console->press_enter();
  frame();
  frame();
}

static void activate(Instance& instance) {
  if (EntityObject* entity = instance.as<EntityObject>()) entity->entity_activate();
}

// playtest [--out FOLDER] [--times FILE.csv] FILE.lua
int main(int argument_count, char** arguments) {
  std::string script;
  scenario::Outputs outputs;
  for (int i = 1; i < argument_count; ++i) {
    const std::string argument = arguments[i];
    if (argument == "--out" && i + 1 < argument_count)
      outputs.pictures = arguments[++i];
    else if (argument == "--times" && i + 1 < argument_count)
      outputs.frame_times = arguments[++i];
    else
      script = argument;
  }
  if (script.empty()) {
    std::cerr << "playtest [--out FOLDER] [--times FILE.csv] FILE.lua\n";
    return 2;
  }
  const std::filesystem::path program(arguments[0]);
  if (outputs.pictures.empty())
    outputs.pictures = (program.parent_path() / "pictures" / std::filesystem::path(script).stem()).string();
  const scenario::Hooks hooks{.go = suppress_room_goto, .console = type_a_line, .activate = activate};
  return scenario::play(the_game(), hooks, script, outputs);
}

#include <filesystem>
#include <functional>
#include <iostream>
#include <map>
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

int main(int argument_count, char** arguments) {
  std::string script;
  scenario::Settings settings;
  const std::map<std::string, std::function<void(const std::string&)>> switches{
      {"--out", [&](const std::string& folder) { settings.pictures = folder; }},
      {"--times", [&](const std::string& file) { settings.frame_times = file; }},
      {"--fps", [&](const std::string& rate) { settings.frame_rate = std::stod(rate); }},
      {"--seed", [&](const std::string& seed) { settings.seed = std::stoull(seed); }}};
  for (int i = 1; i < argument_count; ++i) {
    const auto found = switches.find(arguments[i]);
    if (found != switches.end() && i + 1 < argument_count)
      found->second(arguments[++i]);
    else
      script = arguments[i];
  }
  if (script.empty()) {
    std::cerr << "playtest [--out FOLDER] [--times FILE.csv] [--fps N] [--seed N] FILE.lua\n";
    return 2;
  }
  const std::filesystem::path program(arguments[0]);
  if (settings.pictures.empty())
    settings.pictures = (program.parent_path() / "pictures" / std::filesystem::path(script).stem()).string();
  const scenario::Hooks hooks{.go = suppress_room_goto, .console = type_a_line, .activate = activate};
  return scenario::play(the_game(), hooks, script, settings);
}

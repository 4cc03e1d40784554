#include <filesystem>
#include <iostream>
#include <string>

#include "core/game.h"
#include "runtime/room.h"
#include "runtime/scenario/scenario.h"

// playtest [--out FOLDER] FILE.lua
int main(int argument_count, char** arguments) {
  std::string script, pictures;
  for (int i = 1; i < argument_count; ++i) {
    const std::string argument = arguments[i];
    if (argument == "--out" && i + 1 < argument_count)
      pictures = arguments[++i];
    else
      script = argument;
  }
  if (script.empty()) {
    std::cerr << "playtest [--out FOLDER] FILE.lua\n";
    return 2;
  }
  const std::filesystem::path program(arguments[0]);
  if (pictures.empty())
    pictures = (program.parent_path() / "pictures" / std::filesystem::path(script).stem()).string();
  const scenario::Hooks hooks{.go = room::go_to, .console = {}, .activate = {}};
  return scenario::play(the_game(), hooks, script, pictures);
}

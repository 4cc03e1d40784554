#pragma once

#include <cstdint>
#include <functional>
#include <string>

#include "runtime/program.h"

class Instance;

// Plays the whole game from a Lua script, without a window and as fast as the machine can. See docs/playtest.md.
namespace scenario {

// What only the game knows how to do.
struct Hooks {
  std::function<void(Room)> go;                                                  // changes the room as the game does
  std::function<void(const std::string& line, const std::function<void()>& frame)> console;  // as if typed
  std::function<void(Instance&)> activate;
};

struct Settings {
  std::string pictures;     // a folder
  std::string frame_times;  // a file; "": they aren't measured
  // For every start whose script doesn't choose them itself.
  double frame_rate = 60;
  std::uint64_t seed = 7;
};

// The exit code: 0 when all checks passed.
int play(const program::Game& game, const Hooks& hooks, const std::string& script, const Settings& settings);

}  // namespace scenario

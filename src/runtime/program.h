#pragma once

#include <functional>
#include <string>
#include <vector>

#include "runtime/asset.h"
#include "runtime/error.h"

// The program as a whole. The game tells how it starts; the runtime then runs rooms and frames until the end.
namespace machine {
struct Start;
}

namespace program {

struct Game {
  std::string title;
  Room first_room;
  std::function<void()> before_first_room;  // fills tables and constants
  const bool* world_rests = nullptr;        // while it is true, nothing moves or changes its picture by itself
  std::function<bool()> before_end = nullptr;  // run in each frame until it answers false, for some seconds at most
};

// The whole life of the program in a window; its exit code.
int run(const Game& game, int argument_count, char** arguments);

// The same in pieces, for those who drive it themselves. begin() may be called again after finish().
void begin(const Game& game, const machine::Start& machine, std::vector<std::string> arguments);
bool frame();  // false when the program has ended
int finish();  // ends it in the ordinary way if it still runs; the exit code

const std::vector<std::string>& arguments();  // without the program's own name
void end(int exit_code = 0);                  // at the end of the frame

// Called with the first error that leaves an event; its result is the program's exit code. Without a handler the
// error is logged and ends the program with 1.
void on_error(std::function<int(const Error&)> handler);

}  // namespace program

#pragma once

#include <functional>
#include <string>
#include <vector>

#include "runtime/asset.h"
#include "runtime/error.h"

// The program as a whole. The game tells how it starts; the runtime then runs rooms and frames until the end.
namespace program {

struct Game {
  const char* title;
  Room first_room;
  void (*before_first_room)();  // fills tables and constants
};

const std::vector<std::string>& arguments();  // without the program's own name
void end(int exit_code = 0);                  // at the end of the frame

// Called with the first error that leaves an event; its result is the program's exit code. Without a handler the
// error is logged and ends the program with 1.
void on_error(std::function<int(const Error&)> handler);

}  // namespace program

#pragma once

#include <string_view>

#include "runtime/value.h"

// Carries out one console line at once. `fields` are set on the console that runs it, at the given place. How the
// line went stands in last_console_command_result.
//
// `manual` is for what the player has typed once before.
struct ConsolePlace {
  double x = 0, y = 0, depth = 0;
};
void execute_console_command(std::string_view line, bool manual = false, const Record& fields = {},
                             const ConsolePlace& place = {});

// For the player to type in.
void open_console(const ConsolePlace& place = {});

void free_console_resources();  // at the end of the game

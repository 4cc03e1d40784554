#pragma once

#include <string>
#include <string_view>

#include "core/position.h"

// Where a console line comes from: a map, a script or the game, unless it says that the player typed it.
struct ConsoleOrigin {
  Position place = {};       // where it makes things when there is no cursor
  bool typed = false;        // by the player, if only once before
  bool in_window = false;    // and just now: the line is kept, and its capitals don't count
  bool marks_cheats = true;  // cheating commands mark the game
  bool sounds = true;        // it is heard how it went

  // What "run script_…" runs.
  std::string script = {}, assets_folder = {};
  bool script_marks_cheats = false;
};

// Carries out one line at once. False, as last_console_command_result, when it fails.
bool execute_console_command(std::string_view line, const ConsoleOrigin& origin = {});

// For the player to type in.
void open_console();

void free_console_resources();  // at the end of the game

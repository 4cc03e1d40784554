#pragma once

#include <string>

#include "runtime/globals.h"

GLOBAL(bool, game_freeze, false)            // the rules stand still: pause, console, saving, a message box
GLOBAL(bool, game_loading_progress, false)  // a saved game waits to be applied to the room
GLOBAL(bool, game_outside_frame, false)     // a scene fills the screen beyond 4:3: no border is drawn
GLOBAL_SAVED(bool, game_disable_achievements, false)
GLOBAL(bool, game_verbose_error_mode, false)  // recoverable faults show a box whatever the preferences say
GLOBAL(bool, developer, false)
GLOBAL(std::string, room_name, "")

// The use key was pressed in this frame, and the pulse that turns dialogue pages by itself.
GLOBAL(bool, interaction, false)
GLOBAL(bool, interaction_down, false)  // it is held
GLOBAL(bool, interaction_dialogues, false)
GLOBAL(double, interaction_dialoguess_delay, 0)

// What happened in this game, for the crash report.
GLOBAL(ListRef, game_events_log, std::make_shared<List>())

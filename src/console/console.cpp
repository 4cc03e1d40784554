#include "core/console.h"

#include "console/console_line.h"
#include "console/dev_gameconsole_object.h"
#include "console/globals_console.h"
#include "console/line_nest.h"
#include "core/game_centre.h"
#include "runtime/sound.h"

bool execute_console_command(std::string_view line, const ConsoleOrigin& origin) {
  const LineNest nest(line);
  if (!nest.holds()) return global::last_console_command_result = false;
  if (origin.sounds && !origin.in_window) sound::play("snd_menu_paste");
  const bool succeeded = interpret(line, origin);
  if (origin.sounds) sound::play(succeeded ? Sound("snd_menu_access") : Sound("snd_menu_error"));
  return global::last_console_command_result = succeeded;
}

void open_console() {
  const Instance& centre = *game_centre();
  create<DevGameconsoleObject>(centre.x, centre.y, centre.depth);
}

void free_console_resources() { global::globals_lowercase_names = {}; }

#include "console/repeat_last_command.h"

#include "console/dev_gameconsole_object.h"
#include "console/globals_console.h"
#include "core/console.h"

void repeat_last_command() {
  const List& lines = *global::console_command_list;
  if (!global::quick_last_command_enabled || exists<DevGameconsoleObject>() || lines.empty()) return;
  execute_console_command(std::string(lines.back().as_text()), {.typed = true});
}

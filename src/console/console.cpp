#include "core/console.h"

#include "console/dev_gameconsole_object.h"
#include "console/globals_console.h"
#include "console/line_nest.h"

void execute_console_command(std::string_view line, bool manual, const Record& fields, const ConsolePlace& place) {
  const LineNest nest(line);
  if (!nest.holds()) {
    global::last_console_command_result = false;
    return;
  }
  Record values = fields;
  values["console_momental_command_execution"] = true;
  values["lowering_command"] = false;
  values["name"] = line;
  values["console_invoked_not_manually"] = !manual;
  create_with(DevGameconsoleObject::type(), place.x, place.y, place.depth, values);
}

void open_console(const ConsolePlace& place) { create<DevGameconsoleObject>(place.x, place.y, place.depth); }

void free_console_resources() { global::globals_lowercase_names = {}; }

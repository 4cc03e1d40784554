#include "console/console_entity.h"

#include "core/console.h"

void ConsoleEntity::on_activate() {
  ConsoleOrigin origin{.place = {x, y}, .marks_cheats = e_cheater_flag, .sounds = e_respond_sound};
  if (!e_command.empty()) execute_console_command(e_command, origin);
  if (e_script.empty()) return;
  origin.script = e_script;
  origin.assets_folder = e_assets_folder;
  origin.script_marks_cheats = e_cheater_flag;
  execute_console_command("run script_entity", origin);
}

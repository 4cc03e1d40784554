#include "console/console_entity.h"

#include "core/console.h"

void ConsoleEntity::on_activate() {
  const ConsolePlace place{x, y, depth};
  Record fields;
  fields["console_cheat_mark_allowed"] = e_cheater_flag;
  fields["console_sound_respond_allowed"] = e_respond_sound;
  if (!e_command.empty()) execute_console_command(e_command, false, fields, place);
  if (e_script.empty()) return;
  fields["script_name_to_execute"] = e_script;
  fields["script_assets_folder"] = e_assets_folder;
  fields["term_cheat"] = e_cheater_flag;
  execute_console_command("run script_entity", false, fields, place);
}

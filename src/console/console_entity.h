#pragma once

#include "core/console.h"
#include "core/preferences.h"
#include "entities/core/acting_entity.h"

// Lets a map use the console: a line, then a script of the map.
class ConsoleEntity : public ActingEntity {
  OBJECT(ConsoleEntity, "ent_console", ActingEntity)
  SHARED_FIELDS(assets_folder)
  VARIABLE(std::string, e_command, "")
  VARIABLE(std::string, e_script, "")     // its name, without extension
  VARIABLE(bool, e_cheater_flag, false)   // cheating commands mark the game
  VARIABLE(bool, e_respond_sound, false)  // the console sounds as if somebody typed

 protected:
  void on_activate() override { config_let_map_change([this] { use_console(); }); }

 private:
  void use_console() {
    ConsoleOrigin origin{.place = {x, y}, .marks_cheats = e_cheater_flag, .sounds = e_respond_sound};
    if (!e_command.empty()) execute_console_command(e_command, origin);
    if (e_script.empty()) return;
    origin.script = e_script;
    origin.assets_folder = e_assets_folder;
    origin.script_marks_cheats = e_cheater_flag;
    execute_console_command("run script_entity", origin);
  }
};

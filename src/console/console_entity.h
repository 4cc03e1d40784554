#pragma once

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
  void on_activate() override;
};

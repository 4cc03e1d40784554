#pragma once

#include "entities/entity_object.h"

// Lets a map use the console: a line, then a script of the map.
class ConsoleEntity : public EntityObject {
  OBJECT(ConsoleEntity, "ent_console", EntityObject)
  SHARED_FIELDS(assets_folder)
  VARIABLE(std::string, e_command, "")
  VARIABLE(std::string, e_script, "")     // its name, without extension
  VARIABLE(bool, e_cheater_flag, false)   // cheating commands mark the game
  VARIABLE(bool, e_respond_sound, false)  // the console sounds as if somebody typed

  void step() override;

 protected:
  void on_activate() override;
};

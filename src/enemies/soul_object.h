#pragma once

#include <string>

#include "enemies/soul.h"
#include "level/globals_level.h"

// A soul that has left its body, to be saved or destroyed during sorcery.
class SoulObject : public Instance {
  OBJECT(SoulObject, "obj_soul", Instance)
  CURSOR_NAME(global::sorcery_progress ? name_of_souls : nameless)
  VARIABLE(std::string, e_name, "")
  VARIABLE(std::string, e_tag, "")
  VARIABLE(std::string, e_target, "")  // activated when it is saved or destroyed
  VARIABLE(bool, soulSaved, false)
  VARIABLE(int, interaction_type, 5)  // the sign above it

  Soul soul;

  void created() override;
  void step() override;
  void clean_up() override { soul.free(); }

  COLLISION("obj_weapon_projectile", touch_weapon);

 private:
  void take_look();
};

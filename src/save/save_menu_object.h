#pragma once

#include "level/one_of_a_kind.h"
#include "runtime/instances.h"

// The menu over a sigil in which the player saves.
class SaveMenuObject : public Instance {
  OBJECT(SaveMenuObject, "obj_save_menu", Instance)

  void switch_menu_option(int) {}  // up is -1, down 1
  void execute_menu_option() {}
  void handle_back_action() {}

  void created() override { leaves_as_second(*this); }
};

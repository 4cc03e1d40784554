#pragma once

#include "runtime/instances.h"

// The help screen. It goes as soon as it opens, until it has pages.
class HelpmenuObject : public Instance {
  OBJECT(HelpmenuObject, "obj_helpmenu", Instance)

  void switch_menu_option(int /*direction*/) {}
  void execute_menu_option() {}
  void handle_back_action() {}

  void created() override { remove(); }
};

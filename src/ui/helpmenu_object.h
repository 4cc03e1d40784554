#pragma once

#include "core/text_behind.h"
#include "runtime/instances.h"

// The help screen: a list of topics, and a page for each. Everything else stands still while it is open.
class HelpmenuObject : public Instance {
  OBJECT(HelpmenuObject, "obj_helpmenu", Instance)
  VARIABLE(int, help_current, 0)         // the topic
  VARIABLE(bool, help_selected, false)  // its page is open

  void switch_menu_option(int direction);
  void execute_menu_option();
  void handle_back_action();

  void created() override;
  void draw_gui() override;
  void clean_up() override;

 private:
  TextBehind text_behind_;
};

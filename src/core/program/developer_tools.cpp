#include "core/program/developer_tools.h"

#include "console/console_keys.h"
#include "runtime/keyboard.h"
#include "ui/toggle_help_menu.h"

void export_requested_levels() {}
void answer_developer_keys() {
  answer_console_keys();
  if (keyboard::pressed(key::f1)) toggle_help_menu();
}
void hand_over_requested_screenshot() {}

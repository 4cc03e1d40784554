#include "core/developer_tools.h"

#include "runtime/keyboard.h"
#include "ui/toggle_help_menu.h"

void export_requested_levels() {}
void answer_developer_keys() {
  if (keyboard::pressed(key::f1)) toggle_help_menu();
}
void hand_over_requested_screenshot() {}

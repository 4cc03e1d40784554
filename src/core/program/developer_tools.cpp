#include "core/program/developer_tools.h"

#include <string>

#include "console/console_keys.h"
#include "core/message_box.h"
#include "core/preferences.h"
#include "core/program/level_capture.h"
#include "level/room_changes.h"
#include "runtime/files.h"
#include "runtime/keyboard.h"
#include "runtime/room.h"
#include "runtime/service.h"
#include "runtime/window.h"
#include "ui/toggle_help_menu.h"

namespace {

std::string next_screenshot() {
  return "screenshots/nocthera_scr_" + std::to_string(global::config_screenshot) + ".png";
}

// Where the picture of the screen lies; "" when it can't be written.
std::string save_screen() {
  while (files::exists(next_screenshot())) ++global::config_screenshot;  // preferences may be younger than pictures
  const std::string path = next_screenshot();
  if (!window::save(path)) {
    show_message_smart("ERROR! The picture can't be written: " + path);
    return "";
  }
  ++global::config_screenshot;
  config_save();
  return path;
}

void next_language() {
  if (++global::config_language >= language::count) global::config_language = 0;
  config_save();
}

}  // namespace

void answer_developer_keys(LevelCapture& capture) {
  answer_console_keys();
  if (keyboard::held(key::control)) {
    if (keyboard::pressed(key::f3) && room::current() != Room("rm_loading"))
      suppress_room_goto("rm_menu_main");
    else if (keyboard::pressed(key::f9))
      capture.start(LevelCapture::Shows::layers);
    else if (keyboard::pressed(key::f10))
      capture.start(LevelCapture::Shows::room);
    else if (keyboard::pressed(key::f11))
      capture.start(LevelCapture::Shows::things);
    else if (keyboard::pressed(key::f12))
      save_screen();
  }
  if (keyboard::pressed(key::f1)) toggle_help_menu();
  if (keyboard::pressed(key::f7)) next_language();
}

void hand_over_requested_screenshot() {
  if (!service::screenshot_requested()) return;
  if (const std::string path = save_screen(); !path.empty())
    service::hand_over_screenshot(path, window::width(), window::height());
}

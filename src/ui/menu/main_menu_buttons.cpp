/*
 * Handles the main menu's extra buttons: one flips the menu style between 0 and 1 and saves it,
 * the others open an address read from the preferences.
 */
#include "ui/menu/main_menu_buttons.h"

#include "core/calendar.h"
#include "core/preferences.h"
#include "runtime/color.h"
#include "runtime/dialog.h"
#include "ui/menu_object.h"

bool MenuStyleButtonObject::is_active() const { return !is_anniversary() && ScreenButtonObject::is_active(); }

void MenuStyleButtonObject::step() {
  ScreenButtonObject::step();
  image_blend = pointed_at() ? color::red : color::gray;
}

void MenuStyleButtonObject::pressed() {
  global::config_menu_style = global::config_menu_style == 1 ? 0 : 1;
  config_save();
  // An empty handle makes MenuObject::step() call play_music() again, which picks the tune for the
  // new style. Stopping without clearing would leave silence.
  for (MenuObject& menu : all<MenuObject>()) {
    sound::stop(menu.music_instance);
    menu.music_instance = {};
  }
}

LinkButtonObject::LinkButtonObject(const char* key) : address_(config_link(key)) { image_speed = 0; }

bool LinkButtonObject::is_active() const { return !address_.empty() && ScreenButtonObject::is_active(); }

void LinkButtonObject::step() {
  ScreenButtonObject::step();
  image_index = pointed_at() ? 1 : 0;
}

void LinkButtonObject::pressed() { dialog::open_link(address_); }

#include "ui/menu/menu_host_object.h"

#include "core/fonts.h"
#include "core/version.h"
#include "runtime/draw.h"
#include "runtime/keyboard.h"

void MenuHostObject::answer_keys() {
  const auto pressed = [this](int code, int stand_in) {
    return keyboard::pressed(code) || (!page().write_mode && keyboard::pressed(stand_in));
  };
  if (pressed(key::up, 'W')) page().switch_menu_option(-1);
  if (pressed(key::down, 'S')) page().switch_menu_option(1);
  if (pressed(key::left, 'A')) page().switch_menu_setting(-1);
  if (pressed(key::right, 'D')) page().switch_menu_setting(1);
  if (pressed(key::enter, key::space)) page().execute_menu_option();
}

bool MenuHostObject::back_is_pressed() const {
  return keyboard::pressed(key::escape) || (!page().write_mode && keyboard::pressed(key::backspace));
}

void MenuHostObject::draw_small_print(double left) const {
  draw::set_font(global::font_mini);
  if (global::config_hints) draw::text(left + 8, 216, text::menu_text[global::config_language][28]);
  draw::text(left + 8, 224, global::build_version);
  draw::set_font(global::font_default);
}

void MenuHostObject::close_pages() {
  state_machine.current_state->exit_state();
  save_file_preview.clear();
}

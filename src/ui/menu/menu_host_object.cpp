/*
 * Gives the menus their common behaviour: presses go to the page in force, and the small print is
 * drawn the same way.
 */
#include "ui/menu/menu_host_object.h"

#include "core/fonts.h"
#include "core/version.h"
#include "runtime/draw.h"

void MenuHostObject::answer(Press press) {
  switch (press) {
    case Press::up: return page().switch_menu_option(-1);
    case Press::down: return page().switch_menu_option(1);
    case Press::left: return page().switch_menu_setting(-1);
    case Press::right: return page().switch_menu_setting(1);
    case Press::confirm: return page().execute_menu_option();
    case Press::back: return page().handle_back_action();
    case Press::erase: return page().delete_item();
    // MenuObject turns start into confirm before it gets here.
    case Press::start: break;
  }
}

void MenuHostObject::draw_small_print(double left) const {
  draw::set_font(global::font_mini);
  if (global::config_hints) draw::text(left + 8, 216, text::menu_text[global::config_language][text::menu::hint]);
  draw::text(left + 8, 224, global::build_version);
  draw::set_font(global::font_default);
}

void MenuHostObject::close_pages() {
  // Ends the page without a successor. A current state must be set, and it still points at the
  // page afterwards.
  state_machine.current_state->exit_state();
  save_file_preview.clear();
}

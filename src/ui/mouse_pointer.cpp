#include "ui/mouse_pointer.h"

#include "core/program/gamecontroller_object.h"
#include "core/screens.h"
#include "runtime/draw.h"
#include "runtime/pointer.h"

namespace {

bool menu_is_open() {
  for (const Screen screen : {Screen::language, Screen::main_menu, Screen::workshop, Screen::death, Screen::pause})
    if (is_up(screen)) return true;
  return false;
}

}  // namespace

void draw_mouse_pointer() {
  if (menu_is_open() && !gamecontroller()->legacy_gamepad->is_gamepad_on_use())
    draw::sprite("spr_mouseCursor", 0, mouse::gui_x(), mouse::gui_y());
}

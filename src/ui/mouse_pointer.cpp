#include "ui/mouse_pointer.h"

#include "core/program/gamecontroller_object.h"
#include "custommap/workshop_object.h"
#include "runtime/draw.h"
#include "runtime/pointer.h"
#include "ui/death_screen_object.h"
#include "ui/menu_object.h"
#include "ui/pause_object.h"
#include "ui/screens/langbutton_object.h"

namespace {

bool menu_is_open() {
  const PauseObject* pause = first<PauseObject>();
  return exists<MenuObject>() || exists<LangbuttonObject>() || exists<DeathScreenObject>() ||
         exists<WorkshopObject>() || (pause && pause->game_paused);
}

}  // namespace

void draw_mouse_pointer() {
  if (menu_is_open() && !gamecontroller()->legacy_gamepad->is_gamepad_on_use())
    draw::sprite("spr_mouseCursor", 0, mouse::gui_x(), mouse::gui_y());
}

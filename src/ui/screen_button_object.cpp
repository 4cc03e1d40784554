#include "ui/screen_button_object.h"

#include "core/globals_camera.h"
#include "runtime/draw.h"
#include "runtime/pointer.h"
#include "ui/menu_object.h"

bool ScreenButtonObject::pointed_at() const { return box().contains(mouse::x(), mouse::y()); }

bool ScreenButtonObject::is_active() const {
  const MenuObject* menu = first<MenuObject>();
  return !menu || !(menu->game_started || menu->shows(MenuPage::options_touch_preferences));
}

void ScreenButtonObject::input() {
  if (!mouse::pressed(mouse::left) || !takes_the_click()) return;
  mouse::clear();  // the click is nobody else's
  pressed();
}

void ScreenButtonObject::draw_gui() {
  draw::sprite(sprite_index, image_index, x - global::camera_x, y - global::camera_y,
               {.xscale = image_xscale, .yscale = image_yscale, .angle = image_angle, .tint = image_blend});
}

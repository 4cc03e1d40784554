#include "ui/search_button_object.h"

#include "ui/menu_object.h"

bool SearchButtonObject::is_active() const {
  const MenuObject* menu = first<MenuObject>();
  return ScreenButtonObject::is_active() && !(menu && menu->page().write_mode);
}

void SearchButtonObject::step() {
  Super::step();
  ScreenButtonObject::step();
  image_index = pointed_at() ? 1 : 0;
}

void SearchButtonObject::pressed() {
  if (MenuObject* menu = first<MenuObject>()) menu->page().handle_search_action();
}

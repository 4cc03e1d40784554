#include "custommap/workshop/main_page.h"

#include "custommap/workshop/workshop_object.h"
#include "level/room_changes.h"

LegacyMenuStateWorkshopMain::LegacyMenuStateWorkshopMain(WorkshopObject& workshop)
    : LegacyMenuState(workshop), workshop_(workshop) {
  const auto label = [](int id) { return Label(text::workshop_text, id); };
  set_options({
      {.id = 0, .label = label(0), .execute = [this] { open(MenuPage::workshop_create); }},
      {.id = 1, .label = label(1), .execute = [this] { workshop_.query_items(); }},
      {.id = 2, .label = label(2), .execute = [this] { handle_back_action(); }},
  });
}

void LegacyMenuStateWorkshopMain::switch_menu_option(int direction) {
  if (!workshop_.queries()) LegacyMenuState::switch_menu_option(direction);
}

void LegacyMenuStateWorkshopMain::execute_menu_option() {
  if (!workshop_.queries()) LegacyMenuState::execute_menu_option();
}

void LegacyMenuStateWorkshopMain::handle_back_action() {
  sound_play("snd_menu_back");
  suppress_room_goto("rm_menu_main");
}

/*
 * Offers the first choices of the workshop menu and holds them still while the query for the
 * player's items is pending. Going back by its own key is not held up, so a slow answer does not
 * keep the player here.
 */
#include "custommap/workshop/main_page.h"

#include "custommap/workshop/workshop_object.h"
#include "level/room_changes.h"

LegacyMenuStateWorkshopMain::LegacyMenuStateWorkshopMain(WorkshopObject& workshop)
    : LegacyMenuState(workshop), workshop_(workshop) {
  set_options({
      {.id = 0, .label = text::workshop::create_item, .execute = [this] { open(MenuPage::workshop_create); }},
      {.id = 1, .label = text::workshop::update_item, .execute = [this] { workshop_.query_items(); }},
      {.id = 2, .label = text::workshop::back_to_menu, .execute = [this] { handle_back_action(); }},
  });
}

void LegacyMenuStateWorkshopMain::switch_menu_option(int direction) {
  if (!workshop_.queries()) LegacyMenuState::switch_menu_option(direction);
}

// A second query would replace the number of the pending one, whose answer would then match
// nothing.
void LegacyMenuStateWorkshopMain::execute_menu_option() {
  if (!workshop_.queries()) LegacyMenuState::execute_menu_option();
}

void LegacyMenuStateWorkshopMain::handle_back_action() {
  sound_play("snd_menu_back");
  suppress_room_goto("rm_menu_main");
}

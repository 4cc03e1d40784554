#include "custommap/custommap.h"
#include "custommap/globals_custommap.h"
#include "level/new_game.h"
#include "level/room_changes.h"
#include "player/inventory.h"
#include "player/meters.h"
#include "runtime/sound.h"
#include "save/globals_save.h"

using namespace global;

void go_back_to_first_map_of_chain() {
  if (!entry_custommap_name.empty()) choose_custommap(entry_custommap_name);
}

void enter_custommap_as_new_game() {
  game_autosave_block = true;
  new_game_start();
  refresh_stats();
  inventory_reset();
  suppress_room_goto("rm_custommap");
}

void restart_custommap() {
  tell_custommap_of_its_end();
  go_back_to_first_map_of_chain();
  sound::stop_all();  // those that a pause holds would go on in the new game
  if (custommap_load_from_anywhere())
    enter_custommap_as_new_game();
  else
    suppress_room_goto("rm_menu_main");
}

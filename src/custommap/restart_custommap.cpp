#include <algorithm>

#include "custommap/custommap.h"
#include "custommap/globals_custommap.h"
#include "level/new_game.h"
#include "level/room_changes.h"
#include "player/inventory.h"
#include "player/meters.h"
#include "runtime/sound.h"
#include "save/globals_save.h"

void restart_custommap() {
  using namespace global;
  if (!entry_custommap_name.empty()) {
    custommap_name = entry_custommap_name;
    std::ranges::replace(custommap_name, '\\', '/');
    custommap_folder = folder_of_map(custommap_name);
  }
  sound::stop_all();  // those that a pause holds would go on in the new game
  if (!custommap_load_from_anywhere()) {
    suppress_room_goto("rm_menu_main");
    return;
  }
  game_autosave_block = true;
  new_game_start();
  refresh_stats();
  inventory_reset();
  suppress_room_goto("rm_custommap");
}

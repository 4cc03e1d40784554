#include "player/item_map_object.h"

#include "level/tutorial_hints.h"
#include "player/globals_inventory.h"

ItemMapObject::ItemMapObject() {
  be({.sound = "snd_item_map_pickup", .score = 35, .text = 28, .statistic = "STAT_MAPS", .inspector = "#62",
      .slices = "vox_item_map"});
  burst = {{pt_smoke, 5, 0xaaaaaa}, {pt_item_pickup_sparks, 20, 0x1e288c}};
}

void ItemMapObject::item_get() {
  tutorial_map();
  global::inventory_map = true;
}

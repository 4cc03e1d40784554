#pragma once

#include "level/tutorial_hints.h"
#include "player/globals_inventory.h"
#include "player/item_object.h"

// The paper map of the level.
class ItemMapObject : public ItemObject {
  OBJECT(ItemMapObject, "obj_item_map", ItemObject)

  ItemMapObject() {
    be({.sound = "snd_item_map_pickup", .score = 35, .text = text::notice::map, .statistic = "STAT_MAPS",
        .inspector = "#62", .slices = "vox_item_map"});
    burst = {{pt_smoke, 5, 0xaaaaaa}, {pt_item_pickup_sparks, 20, 0x1e288c}};
  }

  void item_get() override {
    tutorial_map();
    global::inventory_map = true;
  }
};

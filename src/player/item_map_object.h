#pragma once

#include "player/item_object.h"

// The paper map of the level.
class ItemMapObject : public ItemObject {
  OBJECT(ItemMapObject, "obj_item_map", ItemObject)

  ItemMapObject();
  void item_get() override;
};

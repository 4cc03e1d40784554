#pragma once

#include "player/item_object.h"

// A shard of the player's personality. It heals everywhere but where it is needed most.
class ItemPersonalObject : public ItemObject {
  OBJECT(ItemPersonalObject, "obj_item_personal", ItemObject)

  ItemPersonalObject();
  void item_get() override;
};

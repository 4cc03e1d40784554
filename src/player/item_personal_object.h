#pragma once

#include "player/item_object.h"

// A shard of the player's personality.
class ItemPersonalObject : public ItemObject {
  OBJECT(ItemPersonalObject, "obj_item_personal", ItemObject)
};

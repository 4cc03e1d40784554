#pragma once

#include "player/pickable_object.h"

// A pickup that counts toward the level's items.
class ItemObject : public PickableObject {
  OBJECT(ItemObject, "obj_item", PickableObject)
};

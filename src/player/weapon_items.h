#pragma once

#include "player/item_object.h"

// The knife; later more damage.
class ItemKnifeObject : public ItemObject {
  OBJECT(ItemKnifeObject, "obj_item_knife", ItemObject)

  ItemKnifeObject();
  void item_get() override;
};

// The needles; later more damage.
class ItemNeedlesObject : public ItemObject {
  OBJECT(ItemNeedlesObject, "obj_item_needles", ItemObject)

  ItemNeedlesObject();
  void item_get() override;
};

// The wrench; later more damage.
class ItemWrenchObject : public ItemObject {
  OBJECT(ItemWrenchObject, "obj_item_wrench", ItemObject)

  ItemWrenchObject();
  void item_get() override;
};

#pragma once

#include "player/item_object.h"

// The fireball; later its modifiers, then more damage.
class ItemFireballObject : public ItemObject {
  OBJECT(ItemFireballObject, "obj_item_fireball", ItemObject)

  ItemFireballObject();
  void item_get() override;
};

// The plasma stream; later its modifiers, then more damage.
class ItemPlasmaObject : public ItemObject {
  OBJECT(ItemPlasmaObject, "obj_item_plasma", ItemObject)

  ItemPlasmaObject();
  void item_get() override;
};

// A charge of lightning.
class ItemShaftObject : public ItemObject {
  OBJECT(ItemShaftObject, "obj_item_shaft", ItemObject)

  ItemShaftObject();
  void item_get() override;
};

// A charge of sorcery, which shows souls.
class ItemSorceryObject : public ItemObject {
  OBJECT(ItemSorceryObject, "obj_item_sorcery", ItemObject)

  ItemSorceryObject();
  void item_get() override;
};

// The teleport; later its other ways to travel.
class ItemTeleportObject : public ItemObject {
  OBJECT(ItemTeleportObject, "obj_item_teleport", ItemObject)

  ItemTeleportObject();
  void item_get() override;
};

#pragma once

#include "player/item_object.h"

// Turns the player into a maniac, or back.
class ItemMassObject : public ItemObject {
  OBJECT(ItemMassObject, "obj_item_mass", ItemObject)

  ItemMassObject();
  void item_get() override;
};

// For half a minute corpses explode.
class ItemNukeObject : public ItemObject {
  OBJECT(ItemNukeObject, "obj_item_nuke", ItemObject)

  ItemNukeObject();
  void item_get() override;
};

// Makes invulnerable for three quarters of a minute.
class ItemProtectionObject : public ItemObject {
  OBJECT(ItemProtectionObject, "obj_item_protection", ItemObject)

  ItemProtectionObject();
  bool revives() const override { return true; }
  void item_get() override;
};

// Four times the damage for three quarters of a minute.
class ItemQuadObject : public ItemObject {
  OBJECT(ItemQuadObject, "obj_item_quad", ItemObject)
  VARIABLE_NOT_SAVED(double, thunder_index, 0)  // what flickers beneath it, for the lights

  ItemQuadObject();
  void step() override;
  void item_get() override;
};

// Lights the dark for a minute and a half.
class ItemVisionObject : public ItemObject {
  OBJECT(ItemVisionObject, "obj_item_vision", ItemObject)

  ItemVisionObject();
  void item_get() override;
};

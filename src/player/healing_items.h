#pragma once

#include "core/kinds.h"
#include "player/item_object.h"

// Cures wounds.
class ItemBandageObject : public ItemObject {
  OBJECT(ItemBandageObject, "obj_item_bandage", ItemObject)
  VARIABLE_NOT_SAVED(double, restore_health, 23)

  ItemBandageObject();
  void item_get() override;
};

// Twice as good.
KIND(ItemBandageBlueObject, "obj_item_bandage_blue", ItemBandageObject, restore_health = 40, item_scorename = 20,
     vox_setup("vox_item_bandage_med"))

// Four times as good.
KIND(ItemBandageBlackObject, "obj_item_bandage_black", ItemBandageObject, restore_health = 80, item_scorename = 21,
     vox_setup("vox_item_bandage_high"))

// Cures wounds and toxins.
class ItemMedkitObject : public ItemObject {
  OBJECT(ItemMedkitObject, "obj_item_medkit", ItemObject)
  VARIABLE_NOT_SAVED(double, restore_health, 20)
  VARIABLE_NOT_SAVED(double, restore_poison, 10)

  ItemMedkitObject();
  void item_get() override;
};

// Twice as good.
KIND(ItemMedkitBlueObject, "obj_item_medkit_blue", ItemMedkitObject, restore_health = 40, restore_poison = 20,
     item_scorename = 32, vox_setup("vox_item_medkit_blue"))

// Four times as good.
KIND(ItemMedkitBlackObject, "obj_item_medkit_black", ItemMedkitObject, restore_health = 80, restore_poison = 40,
     item_scorename = 33, vox_setup("vox_item_medkit_black"))

// Cures everything.
class ItemMegahealthObject : public ItemObject {
  OBJECT(ItemMegahealthObject, "obj_item_megahealth", ItemObject)

  ItemMegahealthObject();
  void item_get() override;
};

// Calms the mind and poisons the body.
class ItemPlantObject : public ItemObject {
  OBJECT(ItemPlantObject, "obj_item_plant", ItemObject)
  VARIABLE_NOT_SAVED(double, receive_poison, 23)
  VARIABLE_NOT_SAVED(double, restore_sanity, 21)

  ItemPlantObject();
  void item_get() override;
};

#include "core/kinds.h"
#include "player/globals_player.h"
#include "player/item_object.h"
#include "player/meters.h"

namespace {

// Cures wounds.
class ItemBandageObject : public ItemObject {
  OBJECT(ItemBandageObject, "obj_item_bandage", ItemObject)
  VARIABLE(double, restore_health, 23)

  ItemBandageObject() {
    be({.sound = "snd_item_medkit", .score = 25, .text = text::notice::wounds_cured, .statistic = "STAT_BANDAGES",
        .inspector = "#2", .slices = "vox_item_bandage"});
    burst = {{pt_smoke, 3, 0x0000ff}, {pt_health_up, 8, 0x0000ff}};
  }

  bool revives() const override { return true; }

  void item_get() override { global::player_health += restore_health; }
};

// Twice as good.
KIND(ItemBandageBlueObject, "obj_item_bandage_blue", ItemBandageObject, restore_health = 40,
     item_scorename = text::notice::wounds_cured_x2, vox_setup("vox_item_bandage_med"))

// Four times as good.
KIND(ItemBandageBlackObject, "obj_item_bandage_black", ItemBandageObject, restore_health = 80,
     item_scorename = text::notice::wounds_cured_x4, vox_setup("vox_item_bandage_high"))

// Cures wounds and toxins.
class ItemMedkitObject : public ItemObject {
  OBJECT(ItemMedkitObject, "obj_item_medkit", ItemObject)
  VARIABLE(double, restore_health, 20)
  VARIABLE(double, restore_poison, 10)

  ItemMedkitObject() {
    be({.sound = "snd_item_medkit", .score = 25, .text = text::notice::all_cured, .statistic = "STAT_MEDKITS",
        .inspector = "#87", .slices = "vox_item_medkit"});
    burst = {{pt_smoke, 3, 0x008080}, {pt_toxins_up, 3, 0x008000}, {pt_health_up, 5, 0x0000ff}};
  }

  bool revives() const override { return true; }

  void item_get() override {
    global::player_health += restore_health;
    global::player_toxins += restore_poison;
  }
};

// Twice as good.
KIND(ItemMedkitBlueObject, "obj_item_medkit_blue", ItemMedkitObject, restore_health = 40, restore_poison = 20,
     item_scorename = text::notice::all_cured_x2, vox_setup("vox_item_medkit_blue"))

// Four times as good.
KIND(ItemMedkitBlackObject, "obj_item_medkit_black", ItemMedkitObject, restore_health = 80, restore_poison = 40,
     item_scorename = text::notice::all_cured_x4, vox_setup("vox_item_medkit_black"))

// Cures everything.
class ItemMegahealthObject : public ItemObject {
  OBJECT(ItemMegahealthObject, "obj_item_megahealth", ItemObject)

  ItemMegahealthObject() {
    be({.sound = "snd_item_megahealth", .score = 50, .text = text::notice::megahealth, .statistic = "STAT_RUNES",
        .inspector = "#3", .slices = "vox_item_megahealth"});
    burst = {{pt_rune_pickup, 10, 0x808000}, {pt_toxins_up, 5, 0x008000}, {pt_sanity_up, 5, 0x5564dc},
             {pt_health_up, 5, 0x0000ff}};
    flicker = {"spr_item_megahealthBall", color::white, 0.4, 1, 5};
  }

  bool revives() const override { return true; }

  void item_get() override {
    global::player_sanity += 100;
    global::player_toxins += 100;
    global::player_health += 100;
  }
};

// Calms the mind and poisons the body.
class ItemPlantObject : public ItemObject {
  OBJECT(ItemPlantObject, "obj_item_plant", ItemObject)
  VARIABLE(double, receive_poison, 23)
  VARIABLE(double, restore_sanity, 21)

  ItemPlantObject() {
    be({.sound = "snd_item_plant", .score = 25, .text = text::notice::sanity_restored, .statistic = "STAT_PLANTS",
        .inspector = "#1", .slices = "vox_item_plant"});
    burst = {{pt_smoke, 3, 0x008000}, {pt_sanity_up, 8, 0x5564dc}};
    shadow_bottom = true;
  }

  // Whoever is protected from its poison gets less of its calm, too. A map's plant may have none.
  void item_get() override {
    const double taken = apply_buffs_and_debuffs_to_damage(receive_poison, Meter::toxins);
    global::player_sanity += receive_poison == 0 ? restore_sanity : restore_sanity * taken / receive_poison;
    global::player_toxins -= taken;
  }
};

}  // namespace

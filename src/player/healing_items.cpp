#include "player/healing_items.h"

#include "player/globals_player.h"
#include "player/meters.h"

ItemBandageObject::ItemBandageObject() {
  be({.sound = "snd_item_medkit", .score = 25, .text = 19, .statistic = "STAT_BANDAGES", .inspector = "#2",
      .slices = "vox_item_bandage"});
  burst = {{pt_smoke, 3, 0x0000ff}, {pt_health_up, 8, 0x0000ff}};
}

void ItemBandageObject::item_get() {
  revive();
  global::player_health += restore_health;
}

ItemMedkitObject::ItemMedkitObject() {
  be({.sound = "snd_item_medkit", .score = 25, .text = 31, .statistic = "STAT_MEDKITS", .inspector = "#87",
      .slices = "vox_item_medkit"});
  burst = {{pt_smoke, 3, 0x008080}, {pt_toxins_up, 3, 0x008000}, {pt_health_up, 5, 0x0000ff}};
}

void ItemMedkitObject::item_get() {
  revive();
  global::player_health += restore_health;
  global::player_toxins += restore_poison;
}

ItemMegahealthObject::ItemMegahealthObject() {
  be({.sound = "snd_item_megahealth", .score = 50, .text = 34, .statistic = "STAT_RUNES", .inspector = "#3",
      .slices = "vox_item_megahealth"});
  burst = {{pt_rune_pickup, 10, 0x808000}, {pt_toxins_up, 5, 0x008000}, {pt_sanity_up, 5, 0x5564dc},
           {pt_health_up, 5, 0x0000ff}};
  flicker = {"spr_item_megahealthBall", color::white, 0.4, 1, 5};
}

void ItemMegahealthObject::item_get() {
  revive();
  global::player_sanity += 100;
  global::player_toxins += 100;
  global::player_health += 100;
}

ItemPlantObject::ItemPlantObject() {
  be({.sound = "snd_item_plant", .score = 25, .text = 39, .statistic = "STAT_PLANTS", .inspector = "#1",
      .slices = "vox_item_plant"});
  burst = {{pt_smoke, 3, 0x008000}, {pt_sanity_up, 8, 0x5564dc}};
  shadow_bottom = true;
}

// Whoever is protected from its poison gets less of its calm, too.
void ItemPlantObject::item_get() {
  const double taken = apply_buffs_and_debuffs_to_damage(receive_poison, Meter::toxins);
  global::player_sanity += restore_sanity * taken / receive_poison;
  global::player_toxins -= taken;
}

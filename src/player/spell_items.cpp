#include "level/globals_learned.h"
#include "level/tutorial_hints.h"
#include "player/globals_inventory.h"
#include "player/inventory_glare.h"
#include "player/item_object.h"

using namespace global;

namespace {

// Owns and chooses the next of a spell's two modifiers; false when both are owned. Their texts follow the spell's.
bool next_modifier(int& owned, int& chosen) {
  if (owned >= 2) return false;
  chosen = ++owned;
  return true;
}

// The fireball; later its modifiers, then more damage.
class ItemFireballObject : public ItemObject {
  OBJECT(ItemFireballObject, "obj_item_fireball", ItemObject)

  ItemFireballObject() {
    be({.sound = "snd_item_spell", .score = 40, .text = text::notice::fireball, .statistic = "STAT_WEAPONS",
        .inspector = "#4", .slices = "vox_item_fireball"});
    burst = {{pt_smoke, 3, 0x28414b}, {pt_item_pickup_flame, 15, 0x287dff}, {pt_item_pickup_sparks, 15, 0x28c8ff}};
    sparks = {1037050, 3, 4, 2};
    flicker = {"spr_weaponThunder", color::yellow, 0.5, 0, 24};
  }

  void item_get() override {
    glare_at(&InventoryGlare::fireball);
    if (!inventory_fireball) {
      inventory_fireball = true;
      current_spell = weapon_slot::fireball;
    } else {
      tutorial_modifier_fireball();
      item_score = 50;
      if (next_modifier(mod_fireball, mod_fireball_current)) {
        item_scorename = text::notice::fireball + mod_fireball;
      } else {
        item_scorename = text::notice::fireball_power;
        powerup_fireball += 0.25;
      }
    }
    if (!learn_attack) tutorial_fireball();
  }
};

// The plasma stream; later its modifiers, then more damage.
class ItemPlasmaObject : public ItemObject {
  OBJECT(ItemPlasmaObject, "obj_item_plasma", ItemObject)

  ItemPlasmaObject() {
    be({.sound = "snd_item_spell", .score = 40, .text = text::notice::plasma, .statistic = "STAT_WEAPONS",
        .inspector = "#37", .slices = "vox_item_plasma"});
    burst = {{pt_smoke, 3, 0x325550}, {pt_item_pickup_flame, 15, 0x37b496}, {pt_item_pickup_sparks, 15, 0x5febdc}};
    sparks = {6286300, 3, 4, 2};
    flicker = {"spr_weaponThunder", color::lime, 0.5, 0, 24};
  }

  void item_get() override {
    glare_at(&InventoryGlare::plasma);
    if (!inventory_plasma) {
      show_score();  // it counts twice
      inventory_plasma = true;
      current_spell = weapon_slot::plasma;
    } else {
      tutorial_modifier_plasma();
      item_score = 50;
      if (next_modifier(mod_plasma, mod_plasma_current)) {
        item_scorename = text::notice::plasma + mod_plasma;
      } else {
        item_scorename = text::notice::plasma_power;
        powerup_plasma += 0.25;
      }
    }
    if (!learn_attack_plasma) tutorial_plasma();
  }
};

// A charge of lightning.
class ItemShaftObject : public ItemObject {
  OBJECT(ItemShaftObject, "obj_item_shaft", ItemObject)

  ItemShaftObject() {
    be({.sound = "snd_item_spell", .score = 40, .text = text::notice::shaft, .statistic = "STAT_WEAPONS",
        .inspector = "#38", .slices = "vox_item_shaft"});
    burst = {{pt_smoke, 3, 0x646432}, {pt_item_pickup_flame, 15, 0xf0cd8c}, {pt_item_pickup_sparks, 15, 0xffffcd}};
    sparks = {16777165, 3, 4, 2};
    flicker = {"spr_weaponThunder", color::silver, 0.5, 0, 24};
  }

  void item_get() override {
    glare_at(&InventoryGlare::shaft);
    if (!inventory_melee && !inventory_fireball && !inventory_plasma) current_spell = weapon_slot::shaft;
    ++inventory_shaft;
    if (!learn_attack_shaft) tutorial_shaft();
  }
};

// A charge of sorcery, which shows souls.
class ItemSorceryObject : public ItemObject {
  OBJECT(ItemSorceryObject, "obj_item_sorcery", ItemObject)

  ItemSorceryObject() {
    be({.sound = "snd_item_sorcery", .score = 40, .text = text::notice::sorcery, .statistic = "STAT_ITEMS_SORCERY",
        .inspector = "#6", .slices = "vox_item_sorcery"});
    burst = {{pt_smoke, 3, 0x55320a}, {pt_item_pickup_flame, 15, 0xf0b919}, {pt_item_pickup_sparks, 15, 0xf5e691}};
    sparks = {14854425, 3, 4, 2};
  }

  void item_get() override {
    glare_at(&InventoryGlare::sorcery);
    tutorial_sorcery();
    ++inventory_sorcery;
  }
};

// The teleport; later its other ways to travel.
class ItemTeleportObject : public ItemObject {
  OBJECT(ItemTeleportObject, "obj_item_teleport", ItemObject)

  ItemTeleportObject() {
    be({.sound = "snd_item_teleport", .score = 40, .text = text::notice::teleport, .statistic = "STAT_WEAPONS",
        .inspector = "#5", .slices = "vox_item_teleport"});
    burst = {{pt_smoke, 3, 0x00004b}, {pt_item_pickup_flame, 15, 0x0000c8}, {pt_item_pickup_sparks, 15, 0x00007d}};
    sparks = {200, 3, 4, 2};
  }

  void item_get() override {
    glare_at(&InventoryGlare::teleport);
    if (!inventory_teleport) {
      tutorial_teleball();
      inventory_teleport = true;
      return;
    }
    tutorial_modifier_teleport();
    item_score = 50;
    const bool new_way = next_modifier(mod_teleport, mod_teleport_current);
    item_scorename = text::notice::nothing_new;
    if (new_way) item_scorename = text::notice::teleport + mod_teleport;
    if (item_scorename == text::notice::teleport_void_ball) tutorial_voidball();
    if (item_scorename == text::notice::teleport_void_out) tutorial_voidout();
  }
};

}  // namespace

#include "core/achievements.h"
#include "level/tutorial_hints.h"
#include "player/globals_inventory.h"
#include "player/inventory_glare.h"
#include "player/item_object.h"

using namespace global;

namespace {

struct MeleeWeapon {
  int number;  // in mod_melee_current
  bool& owned;
  double& power;
  void (*hint)();
  text::notice::Id power_text;
};

// The first of a kind comes to hand, every later one makes it stronger.
void take(ItemObject& item, const MeleeWeapon& weapon) {
  glare_at(&InventoryGlare::melee);
  const int owned = mod_melee_knife + mod_melee_needles + mod_melee_wrench;
  if (inventory_melee && owned > weapon.owned) tutorial_modifier_weapon();
  if (!weapon.owned) {
    current_spell = weapon_slot::melee;
    mod_melee_current = weapon.number;
    weapon.owned = true;
    weapon.hint();
  } else {
    item.item_scorename = weapon.power_text;
    item.item_score = 50;
    weapon.power += 0.25;
  }
  inventory_melee = true;
}

// The knife; later more damage.
class ItemKnifeObject : public ItemObject {
  OBJECT(ItemKnifeObject, "obj_item_knife", ItemObject)

  ItemKnifeObject() {
    be({.sound = "snd_item_knife", .score = 40, .text = text::notice::knife, .statistic = "STAT_WEAPONS",
        .inspector = "#82", .slices = "vox_item_knife"});
    burst = {{pt_smoke, 5, 0x5a6e82}, {pt_item_pickup_sparks, 20, 0xd2d2d2}};
  }

  void item_get() override {
    take(*this, {0, mod_melee_knife, powerup_knife, tutorial_knife, text::notice::knife_power});
  }
};

// The needles; later more damage.
class ItemNeedlesObject : public ItemObject {
  OBJECT(ItemNeedlesObject, "obj_item_needles", ItemObject)

  ItemNeedlesObject() {
    be({.sound = "snd_item_needles", .score = 40, .text = text::notice::needles, .statistic = "STAT_WEAPONS",
        .inspector = "#83", .slices = "vox_item_needles"});
    burst = {{pt_smoke, 5, 0x5f5f5f}, {pt_item_pickup_sparks, 20, 0xb9afb9}};
  }

  void item_get() override {
    take(*this, {1, mod_melee_needles, powerup_needles, tutorial_needles, text::notice::needles_power});
    tell_and_grant_achievement("ACHIEVEMENT_NEEDLES");
  }
};

// The wrench; later more damage.
class ItemWrenchObject : public ItemObject {
  OBJECT(ItemWrenchObject, "obj_item_wrench", ItemObject)

  ItemWrenchObject() {
    be({.sound = "snd_item_wrench", .score = 40, .text = text::notice::wrench, .statistic = "STAT_WEAPONS",
        .inspector = "#61", .slices = "vox_item_wrench"});
    burst = {{pt_smoke, 5, 0x3228c8}, {pt_item_pickup_sparks, 20, 0x7878f0}};
  }

  void item_get() override {
    take(*this, {2, mod_melee_wrench, powerup_wrench, tutorial_wrench, text::notice::wrench_power});
  }
};

}  // namespace

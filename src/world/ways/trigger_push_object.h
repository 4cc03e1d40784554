#pragma once

#include "world/ways/legacy_trigger_object.h"

// A belt or a current: carries along whoever and whatever is on it, but into nothing solid.
class TriggerPushObject : public LegacyTriggerObject {
  OBJECT(TriggerPushObject, "obj_trigger_push", LegacyTriggerObject)
  VARIABLE(int, push_direction, 0)  // 0 right, 1 down, 2 left, 3 up
  VARIABLE(double, push_speed, 1)   // pixels a unit
  VARIABLE(bool, e_allowmonsters, true)  // and snowmen
  VARIABLE(bool, e_allownpc, true)
  VARIABLE(bool, e_allowitems, true)  // and keys
  VARIABLE(bool, e_allowmisc, true)   // gibs and corpses
  VARIABLE(bool, e_allowprojectiles, false)

  TriggerPushObject() { e_allowtele = false; }

  COLLISION("obj_Player", touch_player);
  COLLISION("obj_enemy", touch_monster);
  COLLISION("obj_NPC", touch_person);
  COLLISION("obj_monster_snowman", touch_snowman);
  COLLISION("obj_gib", touch_gib);
  COLLISION("obj_corpse", touch_corpse);
  COLLISION("obj_item", touch_item);
  COLLISION("obj_key", touch_key);
  COLLISION("obj_legacy_projectile", touch_projectile);

 private:
  struct Way;
  Way way() const;
  template <class Walker>
  void carry_walker(Walker& walker) const;
  void carry_body(Instance& body) const;
  void carry_thing(Instance& thing) const;
};

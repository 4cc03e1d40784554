#pragma once

#include "player/legacy_projectile_object.h"

class EnemyObject;

// A slow bolt that calls down lightning on every creature around it, however it ends.
class ShaftObject : public LegacyProjectileObject {
  OBJECT(ShaftObject, "obj_shaft", LegacyProjectileObject)
  VARIABLE(double, dmg, 325)
  VARIABLE(double, rad, 128)  // of the strike
  VARIABLE(int, col, 0xffffff)  // of its light
  VARIABLE(bool, manual_burst_immune, false)

  ShaftObject();

  void created() override;
  void input() override;
  void step() override;
  void outside_room() override { destroy(); }
  void destroyed() override;

  void collide() override;
  void manual_burst();

  COLLISION("obj_NPC", touch_npc) { destroy(); }
  COLLISION("obj_enemy", touch_enemy) { destroy(); }
  COLLISION("obj_solidwall", touch_wall) { destroy(); }
  COLLISION("obj_monster_snowman", touch_snowman) { destroy(); }

 private:
  bool reaches(const Instance& creature) const;
  void tear_apart(EnemyObject& monster);
};

#pragma once

#include "core/cursor_name.h"
#include "enemies/nightmare_hunter.h"

// Strikes twice, and infects from afar.
class MonsterNightmareObject : public NightmareHunter {
  OBJECT(MonsterNightmareObject, "obj_monster_nightmare", EnemyObject)
  CURSOR_NAME(18)
  SLIME_FIELDS
  MonsterNightmareObject() : NightmareHunter(monster_kinds::nightmare) {}

 private:
  void begin_from_afar() override { monsterAtack = false; }
  void act_from_afar(int frame) override;
};

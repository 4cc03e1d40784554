#pragma once

#include "enemies/nightmare_hunter.h"

// Strikes twice, and infects from afar.
class MonsterNightmareObject : public NightmareHunter {
  OBJECT(MonsterNightmareObject, "obj_monster_nightmare", EnemyObject)
  MonsterNightmareObject() : NightmareHunter(monster_kinds::nightmare) {}

 private:
  void act_from_afar(int frame) override;
};

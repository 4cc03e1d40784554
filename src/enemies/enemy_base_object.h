#pragma once

#include <string>
#include <utility>

#include "level/placement_flags.h"
#include "runtime/instances.h"

// What all monsters and people share.
class EnemyBaseObject : public Instance {
  OBJECT(EnemyBaseObject, "obj_enemy_base", Instance)
  VARIABLE(double, spd, 0)  // pixels walked in this step
  VARIABLE(double, xx, 0)  // where it walks to
  VARIABLE(double, yy, 0)
  VARIABLE(bool, on_alert, false)  // it chases the player
  VARIABLE(bool, monsterAtack, false)
  VARIABLE(double, monster_hp, 75)
  VARIABLE(double, spawnHp, 75)  // full health
  VARIABLE(bool, wandering, true)
  VARIABLE(std::string, drop, "")  // the type that it leaves behind
  VARIABLE(std::string, e_name, "")
  VARIABLE(std::string, e_tag, "")
  VARIABLE(std::string, e_target, "")  // activated when it is gone
  VARIABLE(bool, lantern_immunity, false)
  VARIABLE(bool, randomrun_immunity, false)
  PLACEMENT_FLAGS

  void begin_step() override {
    if (!std::exchange(flags_checked_, true)) flags_check(*this);
  }

 private:
  bool flags_checked_ = false;
};

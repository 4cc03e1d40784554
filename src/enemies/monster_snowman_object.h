#pragma once

#include <string>
#include <utility>

#include "level/placement_flags.h"
#include "runtime/instances.h"
#include "runtime/sound.h"

// A snowman that minds the season.
class MonsterSnowmanObject : public Instance {
  OBJECT(MonsterSnowmanObject, "obj_monster_snowman", Instance)
  VARIABLE(std::string, e_name, "")
  VARIABLE(std::string, e_tag, "")
  PLACEMENT_FLAGS
  VARIABLE(double, monster_hp, 10)
  VARIABLE(double, spawnHp, 10)
  VARIABLE(bool, init, false)
  VARIABLE(bool, ded, false)  // headless
  VARIABLE_NOT_SAVED(bool, on_alert, false)
  VARIABLE_NOT_SAVED(double, attackTimer, 0)  // units near the player since its last blow

  // What shadows are made of.
  Sprite shadow_sprite;
  double shadow_frame = 0;
  bool shadow_bottom = true;

  Emitter e_temp_emitter;

  void begin_step() override {
    if (!std::exchange(init, true)) flags_check(*this);
  }

  void explode() {}  // it bursts
};

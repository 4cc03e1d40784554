#pragma once

#include "core/cursor_name.h"
#include "entities/core/usable_entity.h"

// A lever of two positions. Each pull fires the target, and by turns the one for on and the one for off.
class SwitchEntity : public UsableEntity {
  OBJECT(SwitchEntity, "ent_switch", UsableEntity)
  CURSOR_NAME(162)
  SHARED_FIELDS(activation, timers, falloff, sorting, still_picture, drawing_depth, inspector, use, shooter)
  VARIABLE(std::string, e_target_on, "")  // both at once; only e_target waits for the delay
  VARIABLE(std::string, e_target_off, "")
  VARIABLE(bool, e_term_switch_on, false)
  VARIABLE(bool, e_block, false)  // stuck, until the cooldown has passed

  SwitchEntity();
  void step() override;

  TAKES_HITS {
    if (sets_off(hit)) be_set_off(hit);
  }

 protected:
  void on_activate() override;
  void rested() override { e_block = false; }
};

#pragma once

#include "entities/core/relay_entity.h"
#include "runtime/numbers.h"

// Passes an activation on by chance.
class DiceEntity : public RelayEntity {
  OBJECT(DiceEntity, "ent_dice", RelayEntity)
  SHARED_FIELDS(activation, sorting, timers)
  VARIABLE(int, e_dice_sides, 1)  // the number that must come up, of 0 to e_dice_sides: 1 passes every other time
  VARIABLE(double, e_dice_percent, -1)  // the chance instead, unless it is below 0

 protected:
  bool lets_pass() override {
    if (e_dice_percent >= 0) return e_dice_percent > 0 && chance::real(100) <= e_dice_percent;
    return chance::whole(0, std::max(0, e_dice_sides)) == e_dice_sides;
  }
};

#include "entities/logic/dice_entity.h"

#include "runtime/numbers.h"

bool DiceEntity::lets_pass() {
  if (e_dice_percent >= 0) return e_dice_percent > 0 && chance::real(100) <= e_dice_percent;
  return chance::whole(0, std::max(0, e_dice_sides)) == e_dice_sides;
}

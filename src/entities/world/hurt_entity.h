#pragma once

#include "entities/core/acting_entity.h"

// Hurts the player in one of their three meters, or heals them with a damage below 0.
class HurtEntity : public ActingEntity {
  OBJECT(HurtEntity, "ent_hurt", ActingEntity)
  VARIABLE(double, e_dmg, 10)
  VARIABLE(int, e_dmg_type, 0)         // 1 sanity, 2 toxins, else health
  VARIABLE(bool, e_dmg_direct, true)   // whatever protects them
  VARIABLE(bool, e_dmg_die, true)      // they may die of it
  VARIABLE(bool, e_dmg_blood, true)
  VARIABLE(bool, e_dmg_cam, true)      // the view shakes
  VARIABLE(bool, e_dmg_pain, true)
  VARIABLE(bool, e_dmg_hud, true)      // the portrait winces

 protected:
  void on_activate() override;
};

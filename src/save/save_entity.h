#pragma once

#include "entities/core/acting_entity.h"

// Saves the game by itself, or lets the player choose a slot.
class SaveEntity : public ActingEntity {
  OBJECT(SaveEntity, "ent_save", ActingEntity)
  VARIABLE(bool, e_autosave, true)
  VARIABLE(bool, e_ignorehealth, false)  // also for who is dying

 protected:
  void on_activate() override;
};

#pragma once

#include "entities/entity_object.h"

// Saves the game by itself, or lets the player choose a slot.
class SaveEntity : public EntityObject {
  OBJECT(SaveEntity, "ent_save", EntityObject)
  VARIABLE(bool, e_autosave, true)
  VARIABLE(bool, e_ignorehealth, false)  // also for who is dying

  void step() override;

 protected:
  void on_activate() override;
};

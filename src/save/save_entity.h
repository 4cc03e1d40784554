#pragma once

#include "core/saved_games.h"
#include "entities/core/acting_entity.h"
#include "player/meters.h"
#include "runtime/sound.h"

// Saves the game by itself, or lets the player choose a slot.
class SaveEntity : public ActingEntity {
  OBJECT(SaveEntity, "ent_save", ActingEntity)
  VARIABLE(bool, e_autosave, true)
  VARIABLE(bool, e_ignorehealth, false)  // also for who is dying

 protected:
  void on_activate() override {
    if (!e_ignorehealth && !player_alive()) return;
    if (e_autosave) {
      request_save(autosave_slot, e_ignorehealth);
      return;
    }
    sound::stop("sound_playerTeleportMod");
    sound::stop("sound_playerCharge");
    open_save_menu();
  }
};

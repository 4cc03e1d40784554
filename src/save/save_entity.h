#pragma once

#include <utility>

#include "core/game_time.h"
#include "core/saved_games.h"
#include "entities/core/acting_entity.h"
#include "player/meters.h"
#include "runtime/sound.h"

// Saves the game by itself, or lets the player choose a slot. Whoever stands in a trigger that asks for it in each frame
// could neither leave nor pause otherwise: that counts as once.
class SaveEntity : public ActingEntity {
  OBJECT(SaveEntity, "ent_save", ActingEntity)
  VARIABLE(bool, e_autosave, true)
  VARIABLE(bool, e_ignorehealth, false)  // also for who is dying

  void step() override {
    Super::step();
    unasked_ += world_units();
  }

 protected:
  void on_activate() override {
    if (!e_ignorehealth && !player_alive()) return;
    if (std::exchange(unasked_, 0) < pause && !global::game_freeze) return;
    if (e_autosave) {
      request_save(autosave_slot, e_ignorehealth);
      return;
    }
    sound::stop("sound_playerTeleportMod");
    sound::stop("sound_playerCharge");
    open_save_menu();
  }

 private:
  static constexpr double pause = 6;
  double unasked_ = pause;  // units of play since it was last asked
};

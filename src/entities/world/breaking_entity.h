#pragma once

#include "core/game_time.h"
#include "core/globals_game.h"
#include "entities/core/usable_entity.h"

// Breaks once, with its animation and its sound, and fires its target. A class for its kinds to share, not an object
// type of its own.
class BreakingEntity : public UsableEntity {
 public:
  bool e_term_break = false;

  BreakingEntity() {
    e_sprite.frames = 6;
    e_solid_type = 1;
    e_sound = "sound_FX_windowBreak1";
  }

  void step() override {
    if (global::game_freeze) return;
    if (e_term_break && e_sprite.image < e_sprite.last_frame()) e_sprite.image += frame_units() * e_sprite.anim;
    obey_request();
    count_down();
  }

 protected:
  static void breaking(ObjectType& type) { VariableDeclaration(type, "e_term_break", &BreakingEntity::e_term_break); }

  void on_activate() override {
    if (!accept_call() || e_term_break) return;
    play_sound_here();
    e_term_break = true;
    begin_firing();
  }
};

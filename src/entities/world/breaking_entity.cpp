#include "entities/world/breaking_entity.h"

#include "core/game_time.h"
#include "core/globals_game.h"

BreakingEntity::BreakingEntity() {
  e_sprite.frames = 6;
  e_solid_type = 1;
  e_sound = "sound_FX_windowBreak1";
}

void BreakingEntity::on_activate() {
  if (!accept_call() || e_term_break) return;
  play_sound_here();
  e_term_break = true;
  begin_firing();
}

void BreakingEntity::step() {
  if (global::game_freeze) return;
  if (e_term_break && e_sprite.image < e_sprite.frames - 1) e_sprite.image += frame_units() * e_sprite.anim;
  obey_request();
  count_down();
}

#include "entities/world/button_entity.h"

#include "core/globals_game.h"

ButtonEntity::ButtonEntity() {
  e_sprite.name = e_mask = "spr_ent_button";
  e_sprite.frames = 2;
  e_sound = "snd_button";
  e_usetype = 8;
  e_refresh = 30;
}

void ButtonEntity::on_activate() {
  if (!accept_call() || down()) return;
  e_sprite.image = 1;
  play_sound_here();
  begin_firing();
}

void ButtonEntity::step() {
  if (global::game_freeze) return;
  take_shape();
  obey_request();
  if (e_allowplayer && !e_toggle && !down() && used()) entity_activate();
  count_down();
}

#include "entities/world/switch_entity.h"

#include "core/globals_game.h"
#include "entities/targets.h"

SwitchEntity::SwitchEntity() {
  e_sprite.name = e_mask = "spr_ent_switch";
  e_sprite.frames = 2;
  e_sound = "snd_switch";
  e_usetype = 8;
}

void SwitchEntity::on_activate() {
  if (!accept_call() || e_block) return;
  e_sprite.image = e_sprite.image == 0;
  begin_firing();
  e_term_switch_on = !e_term_switch_on;
  entity_target_activation(*this, e_term_switch_on ? e_target_on : e_target_off);
  e_block = cooling();
  play_sound_here();
}

void SwitchEntity::step() {
  if (global::game_freeze) return;
  take_shape();
  if (e_allowplayer && !e_toggle && !e_activated && !e_block && used()) entity_activate();
  obey_request();
  count_down();
}

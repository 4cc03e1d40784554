#pragma once

#include "core/cursor_name.h"
#include "core/globals_game.h"
#include "entities/core/usable_entity.h"
#include "entities/targets.h"

// A lever of two positions. Each pull fires the target, and by turns the one for on and the one for off.
class SwitchEntity : public UsableEntity {
  OBJECT(SwitchEntity, "ent_switch", UsableEntity)
  CURSOR_NAME(162)
  SHARED_FIELDS(activation, timers, falloff, sorting, still_picture, drawing_depth, inspector, use, shooter)
  VARIABLE(std::string, e_target_on, "")  // both at once; only e_target waits for the delay
  VARIABLE(std::string, e_target_off, "")
  VARIABLE(bool, e_term_switch_on, false)
  VARIABLE(bool, e_block, false)  // stuck, until the cooldown has passed

  SwitchEntity() {
    e_sprite.name = e_mask = "spr_ent_switch";
    e_sprite.frames = 2;
    e_sound = "snd_switch";
    e_usetype = 8;
  }

  void step() override {
    if (global::game_freeze) return;
    take_shape();
    if (e_allowplayer && !e_toggle && !e_activated && !e_block && used()) entity_activate();
    obey_request();
    count_down();
  }

  TAKES_HITS {
    if (sets_off(hit)) be_set_off(hit);
  }

 protected:
  void on_activate() override {
    if (!accept_call() || e_block) return;
    e_sprite.image = e_sprite.image == 0;
    begin_firing();
    e_term_switch_on = !e_term_switch_on;
    entity_target_activation(*this, e_term_switch_on ? e_target_on : e_target_off);
    e_block = cooling();
    play_sound_here();
  }

  void rested() override { e_block = false; }
};

#pragma once

#include "core/cursor_name.h"
#include "core/globals_game.h"
#include "entities/core/usable_entity.h"

// A button. It stays down for e_refresh after a press; for good if that is 0 or below.
class ButtonEntity : public UsableEntity {
  OBJECT(ButtonEntity, "ent_button", UsableEntity)
  CURSOR_NAME(160)
  SHARED_FIELDS(activation, timers, falloff, sorting, still_picture, drawing_depth, inspector, use, shooter)

  ButtonEntity() {
    e_sprite.name = e_mask = "spr_ent_button";
    e_sprite.frames = 2;
    e_sound = "snd_button";
    e_usetype = 8;
    e_refresh = 30;
  }

  void step() override {
    if (global::game_freeze) return;
    take_shape();
    obey_request();
    if (e_allowplayer && !e_toggle && !down() && used()) entity_activate();
    count_down();
  }

  // While it is down, shots fly by, but a teleball or a shaft still ends here.
  TAKES_HITS {
    if (sets_off(hit) && (!down() || hit.kind == Hit::teleball || hit.kind == Hit::shaft)) be_set_off(hit);
  }

 protected:
  void on_activate() override {
    if (!accept_call() || down()) return;
    e_sprite.image = 1;
    play_sound_here();
    begin_firing();
  }

  void rested() override { e_sprite.image = 0; }

 private:
  bool down() const { return e_sprite.image != 0; }
};

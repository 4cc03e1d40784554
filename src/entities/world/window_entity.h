#pragma once

#include "core/cursor_name.h"
#include "entities/world/breaking_entity.h"

// A pane. Whatever flies into it breaks it, and all but teleballs and pieces of bodies end there.
class WindowEntity : public BreakingEntity {
  OBJECT(WindowEntity, "ent_window", BreakingEntity)
  CURSOR_NAME(40)
  SHARED_FIELDS(firing, delay_timer, falloff, sorting, picture, drawing_depth, breaking)
  static inline const VariableDeclaration refresh_declared_{type(), "e_refresh", &Self::e_refresh, false};

  WindowEntity() { e_sprite.name = e_mask = "spr_window_mansionWood"; }

  void step() override {
    if (!global::game_freeze && e_sprite.is_shown()) take_shape();
    Super::step();
  }

  TAKES_HITS {
    if (e_term_break || hit.kind == Hit::blast) return;
    entity_activate();
    if (hit.kind != Hit::teleball && hit.kind != Hit::gore) hit.spend();
  }

 protected:
  void started() override {
    if (e_sprite.is_shown()) Super::started();  // without a picture there is no wall
  }

  // One that fires at once is heard twice.
  void on_activate() override {
    const bool was_whole = !e_term_break;
    Super::on_activate();
    if (was_whole && e_term_break && e_delay <= 0) play_sound_here();
  }
};

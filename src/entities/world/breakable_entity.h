#pragma once

#include "core/cursor_name.h"
#include "core/globals_game.h"
#include "entities/world/breaking_entity.h"

// Breaks under shots, as its map allows, and under any explosion. Its wall stays.
class BreakableEntity : public BreakingEntity {
  OBJECT(BreakableEntity, "ent_breakable", BreakingEntity)
  CURSOR_NAME(named_by_e_inspector)
  SHARED_FIELDS(firing, delay_timer, falloff, sorting, picture, drawing_depth, inspector, solidity, shadow, hits, breaking)

  BreakableEntity() {
    e_sprite.name = e_mask = "spr_window_bedroom";
    e_shooter = true;
  }

  void step() override {
    if (!global::game_freeze) take_shape();
    Super::step();
  }

  TAKES_HITS {
    if (!e_term_break && (hit.kind == Hit::blast || sets_off(hit))) be_set_off(hit);
  }
};

#pragma once

#include "core/cursor_name.h"
#include "core/globals_game.h"
#include "entities/core/picture_entity.h"

// A picture that is shown and hidden. Its shape and its wall stay where they are.
class DecorEntity : public PictureEntity {
  OBJECT(DecorEntity, "ent_decor", PictureEntity)
  CURSOR_NAME(e_activated ? named_by_e_inspector : nameless)
  SHARED_FIELDS(assets_folder, picture, shadow, solidity, drawing_depth, inspector)

  DecorEntity() { e_mask = "spr_dev_cycler"; }

  void end_step() override {
    Super::end_step();
    if (global::game_freeze) return;
    take_shape();
    if (seen()) e_sprite.animate();
  }

 protected:
  bool seen() const override { return Super::seen() && e_activated; }
};

#include "entities/world/decor_entity.h"

#include "core/globals_game.h"

void DecorEntity::end_step() {
  Super::end_step();
  if (global::game_freeze) return;
  take_shape();
  if (seen()) e_sprite.animate();
}

#include "player/ranged_projectile_object.h"

#include "core/globals_game.h"
#include "level/globals_level.h"
#include "runtime/pointer.h"

void RangedProjectileObject::input() {
  if (mouse::pressed(mouse::middle)) manual_burst();
}

void RangedProjectileObject::step() {
  if (collied) return collide();  // somebody has only marked the hit
  Super::step();
  image_angle = direction;
  depth = -y - 16;
}

void RangedProjectileObject::collide() {
  collied = true;
  apply_modifier();
  destroy();
}

void RangedProjectileObject::manual_burst() {
  if (!global::game_freeze && !global::sequence_enabled && !manual_burst_immune) collide();
}

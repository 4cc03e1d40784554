#pragma once

#include "core/animation.h"
#include "player/melee_projectile_object.h"
#include "runtime/numbers.h"
#include "runtime/sound.h"
#include "runtime/sprites.h"

// What bottles and large windows share: whatever hits the glass breaks it, once; a shot ends there.
#define PROP_OF_GLASS                                                                                   \
  VARIABLE(bool, destroyed, false) /* maps may break it */                                              \
  COLLISION("obj_weapon_projectile", touch_shot) { glass::take_shot(*this, destroyed, other); }         \
  COLLISION("obj_enemyProjectile", touch_spit) { glass::take_shot(*this, destroyed, other); }           \
  COLLISION("obj_part_explo_piece", touch_explosion) { glass::take_piece(*this, destroyed, other); }

namespace glass {

inline void shatter(Instance& prop) {
  constexpr Sound breaks[] = {"sound_FX_windowBreak1", "sound_FX_windowBreak2", "sound_FX_windowBreak3"};
  sound::play_at(prop.x, prop.y, chance::choose(breaks));
  ++prop.image_index;
}

inline bool destroy_once(Instance& prop, bool& destroyed) {
  if (destroyed) return false;
  shatter(prop);
  return destroyed = true;
}

inline void take_shot(Instance& prop, bool& destroyed, Instance& other) {
  auto& shot = static_cast<LegacyProjectileObject&>(other);
  if (destroy_once(prop, destroyed) && !shot.is<MeleeProjectileObject>()) shot.collide();
}

inline void take_piece(Instance& prop, bool& destroyed, const Instance&) { destroy_once(prop, destroyed); }

// In every step: the shards fall.
inline void fall(Instance& prop, bool destroyed) {
  if (!destroyed) {
    prop.image_index = 0;
    return;
  }
  if (prop.image_index < 1) shatter(prop);
  anim_start(prop, 0.5, sprites::frames(prop.sprite_index));
}

}  // namespace glass

#pragma once

#include <optional>

#include "player/fireball_object.h"
#include "render/torch.h"
#include "world/props/use_check.h"

// What all props with a flame share, whatever family they belong to: a hit puts it out; a fireball, or whoever uses it,
// lights it again.
#define PROP_WITH_FLAME                                                                          \
  VARIABLE(bool, destroyed, false) /* out; maps may begin with it, or put it out later */        \
  std::optional<Torch> torch;                                                                    \
  void clean_up() override {                                                                     \
    if (torch) torch->clear();                                                                   \
  }                                                                                              \
  COLLISION("obj_weapon_projectile", touch_shot) { flame::take_shot(*torch, destroyed, other); } \
  COLLISION("obj_enemyProjectile", touch_spit) { flame::take_shot(*torch, destroyed, other); }   \
  COLLISION("obj_part_explo_piece", touch_explosion) { flame::blow_out(*torch, other); }

// The same with the use of it, for those whose parents can't be used.
#define USABLE_PROP_WITH_FLAME                                                               \
  PROP_WITH_FLAME                                                                            \
  VARIABLE(double, interaction_distance, 12)                                                 \
  VARIABLE(int, interaction_type, 10)                                                        \
  void interaction_start() { flame::light(*torch, destroyed); }                              \
  void step() override {                                                                     \
    if (flame::burn(*torch, destroyed) && used_by_player(*this, interaction_distance, interaction_type)) \
      interaction_start();                                                                   \
    image_index = torch->frame_current;                                                      \
  }

namespace flame {

inline void light(Torch& torch, bool& destroyed) {
  destroyed = false;
  torch.light_up();
}

inline void take_shot(Torch& torch, bool& destroyed, Instance& shot) {
  if (!shot.is<FireballObject>())
    torch.destroy_projectile(static_cast<LegacyProjectileObject&>(shot));
  else if (torch.is_destroyed)
    light(torch, destroyed);
}

inline void blow_out(Torch& torch, const Instance&) { torch.destroy_once(); }

// In every step. True while it is out, and can be lit.
inline bool burn(Torch& torch, bool destroyed) {
  const bool placed_unlit = destroyed && !torch.audio_instance && !torch.is_destroyed;
  if (placed_unlit) torch.set_destroyed();
  torch.update();
  if (destroyed) torch.destroy_once();
  return torch.is_destroyed;
}

}  // namespace flame

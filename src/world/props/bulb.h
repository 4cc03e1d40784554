#pragma once

#include <optional>

#include "player/legacy_projectile_object.h"
#include "render/lamp.h"

// What all props with an electric lamp share, whatever family they belong to: a hit breaks it, for good.
#define PROP_WITH_BULB                                                               \
  VARIABLE(bool, destroyed, false) /* maps may break it */                           \
  std::optional<Lamp> lamp;                                                          \
  void clean_up() override {                                                         \
    if (lamp) lamp->clear();                                                         \
  }                                                                                  \
  COLLISION("obj_weapon_projectile", touch_shot) { bulb::take_shot(*lamp, other); }  \
  COLLISION("obj_enemyProjectile", touch_spit) { bulb::take_shot(*lamp, other); }    \
  COLLISION("obj_part_explo_piece", touch_explosion) { bulb::burst(*lamp, other); }

namespace bulb {

inline void take_shot(Lamp& lamp, Instance& shot) {
  lamp.destroy_projectile(static_cast<LegacyProjectileObject&>(shot));
}

inline void burst(Lamp& lamp, const Instance&) { lamp.destroy_once(); }

inline void burn(Lamp& lamp, bool destroyed) {
  lamp.update();
  if (destroyed) lamp.destroy_once();
}

}  // namespace bulb

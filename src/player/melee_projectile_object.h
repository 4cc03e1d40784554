#pragma once

#include <array>

#include "player/weapon_projectile_object.h"
#include "runtime/sound.h"

// A blow that stays on its owner for a sixth of a second. What it touches takes the hit, from its hit frame on:
//
//   if (!blow.collied && blow.hits()) { … blow.collide(); }
class MeleeProjectileObject : public WeaponProjectileObject {
  OBJECT(MeleeProjectileObject, "obj_melee_projectile", WeaponProjectileObject)
  VARIABLE(double, image_indexx, 0)
  VARIABLE(InstanceRef, owner, InstanceRef())
  VARIABLE(double, yscale, 1)  // drawn mirrored at random
  VARIABLE(bool, sound_stab_played, false)  // whoever was hit has played one of `sound_hit`
  VARIABLE(bool, sound_wall_played, false)
  VARIABLE(bool, already_hit_interact, false)  // it has set off an entity that only minds shots

  std::array<Sound, 4> sound_hit;
  Sound sound_wall;
  static constexpr double lasts = 5;  // units
  double hit_frame = 2;
  bool hits() const { return image_indexx >= hit_frame; }

  void created() override;
  void step() override;
  void draw() override;
  void destroyed() override;

  COLLISION("obj_solidwall", touch_wall);
};

#pragma once

#include <array>

#include "core/position.h"
#include "enemies/enemy_projectile_object.h"

// The nightmarish's spike on a chain. It bounces three times, as long as the chain holds.
class NightmarishPikeObject : public EnemyProjectileObject {
  OBJECT(NightmarishPikeObject, "obj_NightmarishPike", EnemyProjectileObject)
  VARIABLE(int, times_bounced, 0)
  VARIABLE(InstanceRef, owner, InstanceRef())  // who holds the chain
  VARIABLE_NOT_SAVED(InstanceRef, ricochet_source, InstanceRef())  // what it bounces off

  NightmarishPikeObject() { spd = 6.5; }

  void created() override;
  void step() override;
  void draw() override;
  void collide() override;  // `collied` tells that the chain is broken

  COLLISION("obj_solidwall", touch_wall);
  COLLISION("obj_weapon_projectile", touch_weapon);

 private:
  static constexpr int most_bounces = 3;
  bool ends_at_the_next_stop() const { return times_bounced >= most_bounces || collied; }

  std::array<Position, most_bounces> bounces_{};
};

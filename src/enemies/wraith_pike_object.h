#pragma once

#include "effects/legacy_particles.h"
#include "enemies/enemy_projectile_object.h"
#include "player/weapon_projectile_object.h"
#include "runtime/sound.h"

// A flying wraith's spike of ice. It wounds and freezes; a shot breaks it.
class WraithPikeObject : public EnemyProjectileObject {
  OBJECT(WraithPikeObject, "obj_wraithPike", EnemyProjectileObject)
  WraithPikeObject() { spd = 6.5; }

  void step() override {
    Super::step();
    image_angle = direction;
    part_particles_create_color_aware(x, y, pt_pike_flame, color::teal, 1);
  }

  void collide() override {
    collied = true;
    global::partsystem.emit(x, y, pt_spark_color, 5, color::teal);
    destroy();
  }

  COLLISION("obj_weapon_projectile", touch_weapon) {
    WeaponProjectileObject& weapon = static_cast<WeaponProjectileObject&>(other);
    if (weapon.collied) return;
    weapon.collide();
    sound::play("sound_FX_spikeBreak");
    collide();
  }
};

#pragma once

#include "effects/legacy_particles.h"
#include "player/ranged_projectile_object.h"
#include "runtime/collision.h"
#include "runtime/numbers.h"
#include "world/walls/walls.h"

// The player's fireball. Its modifiers split it as it bursts.
class FireballObject : public RangedProjectileObject {
  OBJECT(FireballObject, "obj_fireball", RangedProjectileObject)
  VARIABLE(bool, modifiedSplash, false)  // into two
  VARIABLE(bool, modifiedExplo, false)   // into a ring of eight

  FireballObject() { spd = 10; }

  void created() override {
    Super::created();
    col = quad ? color::red : color::rgb(255, 80, 0);
    image_index = quad;
  }

  void step() override {
    Super::step();
    if (gone()) return;
    part_particles_create_aware(x, y, quad ? pt_fireball_flame_quad : pt_fireball_flame, 2);
    part_particles_create_aware(x, y, quad ? pt_fireball_smoke_quad : pt_fireball_smoke, 5);
  }

  void apply_modifier() override {
    const auto split = [this](double towards, double scale, double damage) {
      create<FireballObject>(previous_x, previous_y, depth, [&](FireballObject& part) {
        part.direction = towards;
        part.image_xscale = part.image_yscale = scale;
        part.dmg = damage;
      });
    };
    if (modifiedSplash) {
      // It splashes back from what is in front of it.
      const bool blocked =
          collision::at<SolidstructureObject>(*this, x + offset_x(16, direction), y + offset_y(16, direction));
      const double ahead = blocked ? direction + 180 : direction;
      split(ahead + 45, 0.75, dmg);
      split(ahead - 45, 0.75, dmg);
    }
    if (modifiedExplo)
      for (int towards = 0; towards < 360; towards += 45) split(towards, 0.5, dmg / 1.5);
  }

  COLLISION("obj_solidwall", touch_wall) {
    global::partsystem.emit(x, y, quad ? pt_fireball_explosion_flame_quad : pt_fireball_explosion_flame, 25);
    global::partsystem.emit(x, y, quad ? pt_fireball_explosion_smoke_quad : pt_fireball_explosion_smoke, 10);
    collide();
  }
};

#pragma once

#include "core/animation.h"
#include "enemies/slime_object.h"
#include "player/hit.h"
#include "render/explosion.h"
#include "runtime/sprites.h"
#include "world/props/interact_object.h"

// A barrel that a hit blows up. Its burning pieces set off the next one. What is left of it burns on.
class InteractExplosivesObject : public InteractObject {
  OBJECT(InteractExplosivesObject, "obj_interact_explosives", InteractObject)
  VARIABLE(double, explosion_power, 1)
  VARIABLE(bool, blown, false)

  InteractExplosivesObject() { shadow_bottom = true; }

  void step() override {
    if (!blown) return;
    constexpr double first_flame = 1;
    anim_loop(*this, 0.5, sprites::frames(sprite_index), first_flame);
    shadow_frame = image_index;
  }
  TAKES_HITS {
    if (blown || !(hit.by_weapon() || hit.kind == Hit::blast)) return;
    if (hit.weapon.is<SlimeObject>()) return hit.spend();
    blown = true;
    part_explosion(*this, {.by_player = hit.kind == Hit::shot || hit.kind == Hit::blow, .power = explosion_power});
    hit.weapon.destroy();
  }
};

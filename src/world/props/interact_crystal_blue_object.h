/*
 * Joins a bulb to a crystal with a random look. The bulb decides when the crystal is broken, and
 * step() then switches to the glittering frames.
 */
#pragma once

#include <array>

#include "core/animation.h"
#include "core/cursor_name.h"
#include "enemies/slime_object.h"
#include "runtime/numbers.h"
#include "runtime/sprites.h"
#include "world/props/bulb.h"
#include "world/props/interact_object.h"

// A crystal that glows. Broken it glitters, and glows all the more.
class InteractCrystalBlueObject : public InteractObject {
  OBJECT(InteractCrystalBlueObject, "obj_interact_crystalBlue", InteractObject)
  CURSOR_NAME(68)
  PART(Bulb, bulb)

  std::array<Sprite, 4> looks{"spr_cycler_CrystalBlueA", "spr_cycler_CrystalBlueB", "spr_cycler_CrystalBlueC",
                              "spr_cycler_CrystalBlueD"};

  InteractCrystalBlueObject() {
    bulb->color_light = 0xead999;
    bulb->color_bloom = color::aqua;
    bulb->sound = {"sound_FX_crystalCrash1", "sound_FX_crystalCrash2", "sound_FX_crystalCrash3",
                  "sound_FX_crystalCrash4"};
  }

  void created() override {
    // The look is picked before the base class sets itself up, and after the constructors, so a
    // derived kind can swap the whole list.
    sprite_index = chance::choose(looks);
    Super::created();
    bulb.screw_in(*this);
  }
  void step() override {
    constexpr double first_glitter = 4;
    bulb.burn();
    // The loop restarts at frame 4, so the frames before it don't come back once it glitters.
    if (bulb->is_destroyed) anim_loop(*this, 0.5, sprites::frames(sprite_index), first_glitter);
    shadow_frame = image_index;
  }
  // Slime never reaches the bulb. An intact crystal uses the slime up, a broken one leaves the hit
  // unspent.
  TAKES_HITS {
    if (!hit.weapon.is<SlimeObject>())
      bulb.be_hit(hit);
    else if (!bulb->is_destroyed)
      hit.spend();
  }
};

class InteractCrystalPurpleObject : public InteractCrystalBlueObject {
  OBJECT(InteractCrystalPurpleObject, "obj_interact_crystalPurple", InteractCrystalBlueObject)

  InteractCrystalPurpleObject() {
    looks = {"spr_cycler_CrystalPurpleA", "spr_cycler_CrystalPurpleB", "spr_cycler_CrystalPurpleC",
             "spr_cycler_CrystalPurpleD"};
    bulb->color_light = bulb->color_bloom = 16763594;
  }
};

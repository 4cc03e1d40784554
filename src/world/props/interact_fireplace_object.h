/*
 * Lets a fireplace be lit by use or by a map that sets the flag. The picture serves as memory:
 * frame 0 is cold, anything above it has burnt, and step() compares that with the flag to notice a
 * fire put out from elsewhere.
 */
#pragma once

#include "core/ambient_loop.h"
#include "core/animation.h"
#include "core/kinds.h"
#include "effects/legacy_particles.h"
#include "runtime/sprites.h"
#include "world/props/interact_usable_object.h"

// A fireplace. The player can light it, but not put it out.
class InteractFireplaceObject : public InteractUsableObject {
  OBJECT(InteractFireplaceObject, "obj_interact_fireplace", InteractUsableObject)
  CURSOR_NAME(58)
  VARIABLE(Sound, sound_fireplace_start, "sound_FX_fireplace")
  VARIABLE(bool, fireplace_activated, false)  // it burns; maps may light it and put it out
  VARIABLE(int, fireplace_color_light, 0x0fd2fa)
  VARIABLE(int, fireplace_color_bloom, 0xaff0ff)

  void fireplace_deactivate() {
    fireplace_activated = false;
    fire_.stop();
    // Back to frame 0, so the next step() doesn't put the fire out again with a second puff of
    // smoke.
    show_frame(0);
    global::partsystem.emit(x, y, pt_smoke_up_small, 8, color::dark_gray);
    sound::play_on(emitter_, "sound_FX_torchOff");
  }

  void created() override {
    Super::created();
    emitter_ = Emitter::make(x, y);
  }

  void interaction_start() override {
    fireplace_activated = true;
    sound::play_on(emitter_, sound_fireplace_start);
  }

  void step() override {
    if (fireplace_activated) {
      constexpr double first_flame = 1;
      fire_.play(*this, emitter_, "sound_FX_fire", 10);
      anim_loop(*this, 0.5, sprites::frames(sprite_index), first_flame);
      shadow_frame = image_index;
      // Returning here skips the interaction check, which is why a burning fireplace can't be
      // used.
      return;
    }
    if (image_index > 0) fireplace_deactivate();  // somebody has only said so
    interaction_check();
  }

  // The emitter made in created() belongs to this object and is given back here.
  void clean_up() override { emitter_.free(); }

 private:
  Emitter emitter_;
  AmbientLoop fire_;
};

KIND(InteractFireplaceCursedObject, "obj_interact_fireplace_cursed", InteractFireplaceObject,
     sound_fireplace_start = "sound_FX_fireplaceCursed", fireplace_color_light = fireplace_color_bloom = 255)

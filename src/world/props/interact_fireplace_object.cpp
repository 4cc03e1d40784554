/*
 * Runs a fireplace from one flag: a use sets it, and step() then burns without looking for further
 * uses. Clearing the flag is enough to put the fire out.
 */
#include "world/props/interact_fireplace_object.h"

#include "core/animation.h"
#include "effects/legacy_particles.h"
#include "runtime/sprites.h"

void InteractFireplaceObject::created() {
  Super::created();
  emitter_ = Emitter::make(x, y);
}

void InteractFireplaceObject::interaction_start() {
  fireplace_activated = true;
  sound::play_on(emitter_, sound_fireplace_start);
}

void InteractFireplaceObject::step() {
  if (fireplace_activated) {
    constexpr double first_flame = 1;
    fire_.play(*this, emitter_, "sound_FX_fire", 10);
    anim_loop(*this, 0.5, sprites::frames(sprite_index), first_flame);
    shadow_frame = image_index;
    return;
  }
  // A frame above 0 with the flag cleared means the flames still show, so the sound and picture
  // have to catch up.
  if (image_index > 0) fireplace_deactivate();  // somebody has only said so
  interaction_check();
}

void InteractFireplaceObject::fireplace_deactivate() {
  fireplace_activated = false;
  fire_.stop();
  show_frame(0);
  global::partsystem.emit(x, y, pt_smoke_up_small, 8, color::dark_gray);
  sound::play_on(emitter_, "sound_FX_torchOff");
}

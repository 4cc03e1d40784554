#include "player/sigil_object.h"

#include "core/animation.h"
#include "effects/legacy_particles.h"
#include "runtime/sprites.h"

void SigilObject::step() { anim_loop(*this, 0.25, sprites::frames(sprite_index)); }

void SigilObject::destroy() {
  global::partsystem.emit(x, y, pt_smoke_big, 4, color::maroon);
  global::partsystem.emit(x, y, pt_item_pickup_sparks, 30, color::red);
  Instance::destroy();
}

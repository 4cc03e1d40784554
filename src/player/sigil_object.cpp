#include "player/sigil_object.h"

#include "core/animation.h"
#include "effects/legacy_particles.h"
#include "runtime/sprites.h"
#include "save/globals_save.h"

void SigilObject::step() {
  // Whoever stands near enough to save sees it burn.
  const SigilObject* under_player = global::current_sigil;
  sprite_index = under_player == this ? Sprite("spr_sigil_awake") : Sprite("spr_sigil");
  anim_loop(*this, 0.25, sprites::frames(sprite_index));
}

void SigilObject::destroy() {
  global::partsystem.emit(x, y, pt_smoke_big, 4, color::maroon);
  global::partsystem.emit(x, y, pt_item_pickup_sparks, 30, color::red);
  Instance::destroy();
}

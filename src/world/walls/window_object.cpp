#include "world/walls/window_object.h"

#include "core/animation.h"
#include "enemies/slime_object.h"
#include "runtime/sprites.h"
#include "world/props/glass.h"

void WindowObject::destroy() {
  if (destroyed) return;
  sound::play(sound_of_breaking_glass());
  destroyed = true;
}

void WindowObject::step() {
  if (destroyed) anim_start(*this, 0.5, sprites::frames(sprite_index));
}

void WindowObject::be_hit(Hit& hit) {
  switch (hit.kind) {
    case Hit::shot:
    case Hit::blow:
      if (destroyed || hit.spent()) return;
      hit.stop();
      break;
    case Hit::spit:  // ends here even when the pane is gone, except slime
      if (destroyed && hit.weapon.is<SlimeObject>()) return;
      hit.spend();
      break;
    case Hit::teleball:
      if (!destroyed) hit.bounce_off(*this);
      break;
    case Hit::blast: break;
    case Hit::shaft:
    case Hit::gore: return;
  }
  destroy();
}

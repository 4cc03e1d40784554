#include "world/walls/window_object.h"

#include "core/animation.h"
#include "enemies/slime_object.h"
#include "runtime/numbers.h"
#include "runtime/sound.h"
#include "runtime/sprites.h"

void WindowObject::destroy() {
  if (destroyed) return;
  constexpr Sound breaks[] = {"sound_FX_windowBreak1", "sound_FX_windowBreak2", "sound_FX_windowBreak3"};
  sound::play(chance::choose(breaks));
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

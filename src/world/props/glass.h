#pragma once

#include "core/animation.h"
#include "player/hit.h"
#include "runtime/numbers.h"
#include "runtime/sprites.h"

inline Sound sound_of_breaking_glass() {
  constexpr Sound breaks[] = {"sound_FX_windowBreak1", "sound_FX_windowBreak2", "sound_FX_windowBreak3"};
  return chance::choose(breaks);
}

// The glass of a prop: whatever hits it breaks it, once; a shot ends there.
//
//   PART(Glass, glass)
//   TAKES_HITS { glass.be_hit(*this, hit); }
class Glass {
  OBJECT_PART(Glass)
  VARIABLE(bool, destroyed, false)  // maps may break it

  // In every step: the shards fall.
  void fall(Instance& prop) {
    if (!destroyed) {
      prop.image_index = 0;
      return;
    }
    if (prop.image_index < 1) shatter(prop);
    anim_start(prop, 0.5, sprites::frames(prop.sprite_index));
  }

  void be_hit(Instance& prop, Hit& hit) {
    if (destroyed || hit.kind == Hit::teleball || hit.kind == Hit::shaft) return;
    shatter(prop);
    destroyed = true;
    if (hit.kind == Hit::shot || hit.kind == Hit::spit) hit.spend();
  }

 private:
  static void shatter(Instance& prop) {
    sound::play_at(prop.x, prop.y, sound_of_breaking_glass());
    ++prop.image_index;
  }
};

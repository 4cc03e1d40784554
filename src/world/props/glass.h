#pragma once

#include "core/animation.h"
#include "player/hit.h"
#include "runtime/numbers.h"
#include "runtime/sprites.h"

// The glass of a prop: whatever hits it breaks it, once; a shot ends there.
//
//   VARIABLE(bool, destroyed, false)  // maps may break it
//   Glass glass{*this, destroyed};
//   TAKES_HITS { glass.be_hit(hit); }
class Glass {
 public:
  Glass(Instance& prop, bool& broken) : prop_(prop), broken_(broken) {}

  // In every step: the shards fall.
  void fall() {
    if (!broken_) {
      prop_.image_index = 0;
      return;
    }
    if (prop_.image_index < 1) shatter();
    anim_start(prop_, 0.5, sprites::frames(prop_.sprite_index));
  }

  void be_hit(Hit& hit) {
    if (broken_ || hit.kind == Hit::teleball || hit.kind == Hit::shaft) return;
    shatter();
    broken_ = true;
    if (hit.kind == Hit::shot || hit.kind == Hit::spit) hit.spend();
  }

 private:
  void shatter() {
    constexpr Sound breaks[] = {"sound_FX_windowBreak1", "sound_FX_windowBreak2", "sound_FX_windowBreak3"};
    sound::play_at(prop_.x, prop_.y, chance::choose(breaks));
    ++prop_.image_index;
  }

  Instance& prop_;
  bool& broken_;
};

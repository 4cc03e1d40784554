#pragma once

#include "player/fireball_object.h"
#include "player/hit.h"
#include "render/torch.h"

// The flame of a prop. A hit puts it out; a fireball, or whoever uses the prop, lights it again.
//
//   PART(Flame, flame)
//   TAKES_HITS { flame.be_hit(hit); }
class Flame {
  OBJECT_PART(Flame)
  VARIABLE(bool, destroyed, false)  // out; maps may begin with it, or put it out later

  // As the prop is created; the answer wants its place. What else tells its flame from others, the prop's constructor
  // says: then come the settings of the map.
  Torch& kindle(Instance& prop) {
    torch_.begin(prop);
    return torch_;
  }
  Torch* operator->() { return &torch_; }

  void light() {
    destroyed = false;
    torch_.light_up();
  }

  // In every step. True while it is out, and can be lit.
  bool burn() {
    const bool placed_unlit = destroyed && !torch_.crackle.playing() && !torch_.is_destroyed;
    if (placed_unlit) torch_.set_destroyed();
    torch_.update();
    if (destroyed) torch_.destroy_once();
    return torch_.is_destroyed;
  }

  void be_hit(Hit& hit) {
    if (!hit.weapon.is<FireballObject>()) {
      torch_.be_hit(hit);
      if (torch_.is_destroyed) destroyed = true;
    } else if (torch_.is_destroyed) {
      light();
    }
  }

 protected:
  Torch torch_;
  static inline const PropLightDeclaration torch_declared_{type(), "torch", &Self::torch_};
};

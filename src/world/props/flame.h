#pragma once

#include <optional>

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

  // As the prop is created; what tells its flame from others is set on the answer.
  Torch& kindle(Instance& prop) { return torch_.emplace(prop); }
  Torch* operator->() { return &*torch_; }

  void light() {
    destroyed = false;
    torch_->light_up();
  }

  // In every step. True while it is out, and can be lit.
  bool burn() {
    const bool placed_unlit = destroyed && !torch_->crackle.playing() && !torch_->is_destroyed;
    if (placed_unlit) torch_->set_destroyed();
    torch_->update();
    if (destroyed) torch_->destroy_once();
    return torch_->is_destroyed;
  }

  void be_hit(Hit& hit) {
    if (!hit.weapon.is<FireballObject>()) {
      torch_->be_hit(hit);
      if (torch_->is_destroyed) destroyed = true;
    } else if (torch_->is_destroyed) {
      light();
    }
  }

 private:
  std::optional<Torch> torch_;
};

#pragma once

#include <optional>

#include "player/fireball_object.h"
#include "player/hit.h"
#include "render/torch.h"

// The flame of a prop. A hit puts it out; a fireball, or whoever uses the prop, lights it again.
//
//   VARIABLE(bool, destroyed, false)  // out; maps may begin with it, or put it out later
//   Flame flame{destroyed};
//   TAKES_HITS { flame.be_hit(hit); }
class Flame {
 public:
  explicit Flame(bool& out) : out_(out) {}

  // As the prop is created; what tells its flame from others is set on the answer.
  Torch& kindle(Instance& prop) { return torch_.emplace(prop); }
  Torch* operator->() { return &*torch_; }

  void light() {
    out_ = false;
    torch_->light_up();
  }

  // In every step. True while it is out, and can be lit.
  bool burn() {
    const bool placed_unlit = out_ && !torch_->crackle.playing() && !torch_->is_destroyed;
    if (placed_unlit) torch_->set_destroyed();
    torch_->update();
    if (out_) torch_->destroy_once();
    return torch_->is_destroyed;
  }

  void be_hit(Hit& hit) {
    if (!hit.weapon.is<FireballObject>())
      torch_->be_hit(hit);
    else if (torch_->is_destroyed)
      light();
  }

 private:
  bool& out_;
  std::optional<Torch> torch_;
};

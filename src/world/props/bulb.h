#pragma once

#include <utility>

#include "player/hit.h"
#include "render/lamp.h"

// The electric lamp of a prop. A hit breaks it, for good.
//
//   PART(Bulb, bulb)
//   TAKES_HITS { bulb.be_hit(hit); }
class Bulb {
  OBJECT_PART(Bulb)
  VARIABLE(bool, destroyed, false)  // maps may break it

  // As the prop is created; the answer wants its place. What else tells its lamp from others, the prop's constructor says:
  // then come the settings of the map.
  Lamp& screw_in(const Instance& prop) {
    lamp_.begin(prop);
    return lamp_;
  }
  Lamp* operator->() { return &lamp_; }

  // In every step.
  void burn() {
    if (!std::exchange(burns_, true) && destroyed) lamp_.set_destroyed();
    lamp_.update();
    if (destroyed) lamp_.destroy_once();
    destroyed = lamp_.is_destroyed;
  }

  void be_hit(Hit& hit) { lamp_.be_hit(hit); }

 private:
  Lamp lamp_;
  static inline const PropLightDeclaration lamp_declared_{type(), "lamp", &Self::lamp_};
  bool burns_ = false;  // its first step is over
};

#pragma once

#include "core/position.h"

// Where a walker stood after their last own step, if they stood.
struct Foothold {
  Position place;
  bool stands = false;
};

// Lasts as long as a walker's own step. Who stands wants to be where they are: whatever has taken them elsewhere since,
// such as a map, they don't walk back. Unless a scene sends them there.
template <class Walker>
class OwnStep {
 public:
  OwnStep(Walker& walker, Foothold& foothold) : walker_(walker), foothold_(foothold) {
    if (walker.wpt || !foothold.stands || walker.xx != foothold.place.x || walker.yy != foothold.place.y) return;
    walker.xx = walker.x;
    walker.yy = walker.y;
  }
  ~OwnStep() {
    foothold_ = {{walker_.x, walker_.y}, walker_.xx == walker_.x && walker_.yy == walker_.y};
  }
  OwnStep(const OwnStep&) = delete;

 private:
  Walker& walker_;
  Foothold& foothold_;
};

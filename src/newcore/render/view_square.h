#pragma once

#include "core/position.h"
#include "runtime/surface.h"

// A picture that covers the view however it is rolled: a square as wide as the view's diagonal, in its middle.
class ViewSquare {
 public:
  const Surface& prepare();  // of the right size for this frame
  Position corner() const { return corner_; }  // in the room
  void show() const { surface_.draw(corner_.x, corner_.y); }
  void clear() { surface_.free(); }

 private:
  Surface surface_;
  double diagonal_ = 0;  // as the surface was made for; its own size is rounded
  Position corner_;
};

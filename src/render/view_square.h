#pragma once

#include "core/position.h"
#include "runtime/surface.h"

// Surfaces that follow the view grow in such steps, so that a camera that zooms doesn't want a new one in every frame.
double in_steps(double size);

// A picture that covers the view however it is rolled: a square at least as wide as the view's diagonal.
class ViewSquare {
 public:
  const Surface& prepare();  // large enough for this frame
  Position corner() const { return corner_; }  // in the room
  void show() const { surface_.draw(corner_.x, corner_.y); }
  void clear() { surface_.free(); }

 private:
  Surface surface_;
  Position corner_;
};

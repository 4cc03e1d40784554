#pragma once

#include "input/touch_joystick.h"

// The right half of the screen: a finger that slides there moves the cursor, the faster the further.
class TouchPad : public TouchHalf {
 public:
  TouchPad() : TouchHalf(right) {}
  void reset_device() override;

  double get_x_position() const { return current_.x; }  // by how much, in this frame
  double get_y_position() const { return current_.y; }

 protected:
  void press() override;
  void hold() override;

 private:
  Position current_, previous_;
  double pace_ = 0;  // pixels in a sixtieth of a second
};

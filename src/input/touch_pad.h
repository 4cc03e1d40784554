#pragma once

#include <vector>

#include "input/touch_joystick.h"

// The right half of the screen: a finger that slides there moves the cursor, the faster the further.
class TouchPad : public TouchDevice {
 public:
  void update(const std::vector<const TouchButton*>& held_buttons);
  void reset_device() override;

  double get_x_position() const { return current_.x; }  // by how much, in this frame
  double get_y_position() const { return current_.y; }

 protected:
  bool takes(int finger) const override;
  void press() override;
  void hold() override;

 private:
  const std::vector<const TouchButton*>* held_buttons_ = nullptr;
  Position current_, previous_;
};

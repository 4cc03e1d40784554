#pragma once

#include <optional>

#include "input/touch_button.h"

// A wheel of all hues that fade to white toward its centre. Small, it is a button; touched, it grows over the middle
// of the screen and the finger chooses a colour for all controls. A touch beside it or a lift closes it.
class TouchColorPicker : public TouchDevice {
 public:
  static constexpr Position small_place = {40, -40};  // from the centre of the GUI
  static constexpr double max_scale = 6.7;

  TouchColorPicker();

  void update();
  bool is_open() const { return color_selecting_; }
  void close();
  void draw() const;

 protected:
  void find_place() override;
  bool takes(int finger) const override;
  void missed() override;
  void press() override;
  void hold() override;

 private:
  double radius() const { return TouchButton::size * scale_; }
  bool is_grown() const { return scale_ >= max_scale; }

  bool color_selecting_ = false;
  double scale_ = 1;
  Position centre_;
};

// The wheel's colour at a distance from its centre, as a share of its radius; none outside.
std::optional<Color> color_of_wheel(double direction, double distance);

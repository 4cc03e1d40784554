#pragma once

#include "core/position.h"
#include "runtime/color.h"

class Instance;

// The point on the ground that the player aims at. It lies where the mouse is, or a stick moves it; it keeps its place
// on the screen while the view scrolls, and shows how its player feels.
class Cursor : public Position {
 public:
  Cursor();

  void set_visible(bool shown) { visible = shown; }
  void set_height(double height);
  void move(double across, double down);  // within the view
  void bend(double across, double down, const Instance* anchor);  // round the anchor, or else round the view's centre

  void update(double step);
  void draw_gui();
  void drop_shadow() const;

  double z = 16;  // it floats above the ground
  bool visible = true;

 private:
  void follow_view();
  void stay_in_view();
  void tilt_and_spread(double step);
  void show_feelings(double step);
  void draw(double x, double y, Color color, double alpha, double scale) const;

  bool is_hidden_ = false;  // bound to the body by a stick that rests
  Position previous_, previous_view_;
  Color current_colour_ = color::white;
  double danger_colour_timer_ = 0;
  double spread_ = 0, tilt_ = 0;
  Position tremble_;
};

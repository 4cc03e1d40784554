#pragma once

#include "runtime/instances.h"

// Where the player aims and looks. It keeps its place on the screen while the view moves; mouse, pads, touch and, in
// the classic control scheme, the arrow keys lead it. The level draws it.
class CursorObject : public Instance {
  OBJECT(CursorObject, "obj_Cursor", Instance)
  VARIABLE(double, image_indexx, 0)
  VARIABLE(double, movement_index, 0)  // frame of the mark where it walks to

  double previous_x = 0, previous_y = 0;  // the view's corner when it last moved

  void move(double across, double down);  // within the view; not during a scripted sequence

  // Toward a point round the anchor: 64 pixels away for a vector of length 1. Without one, round itself.
  void bend(double across, double down, const Instance* anchor);

  void reset_view_position();

  void inspector_set(const Instance& thing, int id);  // the cursor lies on a thing of that name

  void created() override;
  void step() override;
  void end_step() override;
  void draw() override {}

 private:
  void stand_at(double x, double y);
  bool follow_player_hand();
  void lie_ahead();
  void choose_look();

  bool was_led_ = false;  // since the level began
};

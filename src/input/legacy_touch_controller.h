#pragma once

#include <memory>

#include "core/state_machine.h"
#include "core/the_only.h"
#include "input/legacy_mouse.h"

// Decides in each frame which touch controls are live: those of a level, of menus, the editor of their layout, or none.
// They are there for fingers only; the mouse fights in their place.
class LegacyTouchController : public TheOnly<LegacyTouchController> {
 public:
  LegacyTouchController();
  ~LegacyTouchController();

  void update();
  void draw_gui();

  // What the fingers do in a level; nothing anywhere else.
  bool get_movement_pressed() const;
  double get_movement_horizontal() const;
  double get_movement_vertical() const;
  bool get_cursor_pressed() const;
  double get_cursor_x() const;
  double get_cursor_y() const;
  void reset_cursor();  // the cursor was put somewhere: the finger's movement counts no more

  bool is_mouse_pointing() const;

  StateMachine state_machine;

 private:
  struct States;
  AbstractState& controls_of_this_screen() const;
  bool is_menu() const;
  bool is_in_level() const;
  void count_panic() const;

  std::unique_ptr<States> state_;
  LegacyMouse mouse_;
  MousePointing mouse_pointing_;
};

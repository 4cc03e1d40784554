#pragma once

#include "core/state_machine.h"

class LegacyTouchController;

// One set of touch controls, of which one is live at a time; by itself it has none.
class LegacyTouchState : public StateOf<LegacyTouchController> {
 public:
  using StateOf::StateOf;

  void update_state(double) override { update_buttons(); }
  void exit_state() override { reset_buttons(); }
  void draw_state(double x, double y) override;

 protected:
  virtual void update_buttons() {}
  virtual void reset_buttons() {}  // lets go of all fingers
  virtual void draw_buttons() const {}
};

#pragma once

#include "runtime/instances.h"

// A button among the menus that the mouse or a finger presses. It stands at its place in the view and hides while the
// player rearranges the touch controls, and once a new game has been chosen.
class ScreenButtonObject : public Instance {
 public:
  void input() override;
  void step() override { visible = is_active(); }
  void draw() override {}
  void draw_gui() override;
  bool takes_the_click() const { return is_active() && pointed_at(); }

  static ObjectType& type() = delete;  // no type of its own

 protected:
  virtual bool is_active() const;
  virtual void pressed() = 0;
  bool pointed_at() const;
};

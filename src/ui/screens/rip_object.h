#pragma once

#include <string>

#include "runtime/instances.h"

// What follows the end of the story: on some days somebody is remembered; on all others it soon leads to the main menu.
class RipObject : public Instance {
  OBJECT(RipObject, "obj_rip", Instance)
  VARIABLE(double, alpha, 1)  // of the black veil
  VARIABLE(double, timer, 50)
  VARIABLE(bool, fadeout, true)  // the veil is on its way out, or gone
  VARIABLE(int, photo, -1)       // of whom is remembered today; -1 for nobody

  void skip() { goes_on_ = true; }  // what is seen already

  void created() override;
  void step() override;
  void draw() override {}
  void draw_gui() override;

 private:
  void lift_veil();
  void wait_and_leave();

  std::string text_;
  bool goes_on_ = false;  // the player asks for it, in this frame
};

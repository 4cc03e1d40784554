#pragma once

#include "runtime/instances.h"

// The content warning.
class DisclaimerObject : public Instance {
  OBJECT(DisclaimerObject, "obj_disclaimer", Instance)

  void skip();  // once fades it out, twice ends it

  void created() override;
  void step() override;
  void draw() override;

 private:
  void play_scene();
  void fade_out_quickly();
  bool fade_out(double speed);  // true once all is dark

  double timer_ = 0;  // of the scene; alphas, times: thirtieths of a second
  double gray_alpha_ = 0, red_alpha_ = 0, text_alpha_ = 0;
  bool proceed_ = false;  // the player doesn't want to wait
  double finish_timer_ = 0;
};

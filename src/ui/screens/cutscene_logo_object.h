#pragma once

#include "runtime/instances.h"

// The logo between the content warning and the main menu.
class CutsceneLogoObject : public Instance {
  OBJECT(CutsceneLogoObject, "obj_cutscene_logo", Instance)

  void skip();

  void created() override;
  void step() override;
  void draw() override {}
  void draw_gui() override;
  void clean_up() override;

 private:
  double frame_current_ = 0;  // 15 a second
  double frame_alpha_ = 0;    // of the black that ends it
  double image_timer_ = 0;    // of what is left of it in the dark
};

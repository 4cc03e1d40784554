#pragma once

#include "ui/screen_button_object.h"

// Leads from the arcade page to the workshop. A gamepad has nothing to press it with.
class WorkshopButtonObject : public ScreenButtonObject {
  OBJECT(WorkshopButtonObject, "obj_workshop_button", Instance)

  WorkshopButtonObject() {
    image_speed = 0;
    visible = false;
  }

  void step() override;

 protected:
  bool is_active() const override;
  void pressed() override;
};

#pragma once

#include "ui/screen_button_object.h"

// Leads from the arcade page to the workshop.
class WorkshopButtonObject : public ScreenButtonObject {
  OBJECT(WorkshopButtonObject, "obj_workshop_button", Instance)

  WorkshopButtonObject() {
    image_speed = 0;
    visible = false;
  }

 protected:
  bool is_active() const override { return false; }  // until the workshop has its menu
  void pressed() override {}
};

#pragma once

#include "ui/screen_button_object.h"

// Switches the search of a list on, and hides until it is off again.
class SearchButtonObject : public ScreenButtonObject {
  OBJECT(SearchButtonObject, "obj_search_button", Instance)

  SearchButtonObject() {
    image_speed = 0;
    image_xscale = image_yscale = 0.5;  // there is little room between the menu's title and the list
  }

  void step() override;

 protected:
  bool is_active() const override;
  void pressed() override;
};

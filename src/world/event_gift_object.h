#pragma once

#include <string>

#include "runtime/instances.h"

// A gift that only Christmas brings.
class EventGiftObject : public Instance {
  OBJECT(EventGiftObject, "obj_event_gift", Instance)
  VARIABLE(std::string, e_name, "")
  VARIABLE(std::string, e_tag, "")
  VARIABLE(bool, gift_open, false)
  VARIABLE(ListRef, gift_timer, std::make_shared<List>(2, Value(0)))  // units to the voice, and to the next firework
  VARIABLE(int, gift_count, 0)  // fireworks so far

  // What shadows are made of.
  Sprite shadow_sprite;
  double shadow_frame = 0;
  bool shadow_bottom = false;
  double shadow_yoffset = 4;

  void created() override { shadow_sprite = sprite_index; }
};

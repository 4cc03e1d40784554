#pragma once

#include "runtime/instances.h"

// A gift that only Christmas brings.
class EventGiftObject : public Instance {
  OBJECT(EventGiftObject, "obj_event_gift", Instance)

  // What shadows are made of.
  Sprite shadow_sprite;
  double shadow_frame = 0;
  bool shadow_bottom = false;
  double shadow_yoffset = 4;

  void created() override { shadow_sprite = sprite_index; }
};

#pragma once

#include <string>

#include "core/cursor_name.h"
#include "runtime/instances.h"

// A gift that only Christmas brings. Opened, it makes a party of five seconds, and then gives what chance decides.
class EventGiftObject : public Instance {
  OBJECT(EventGiftObject, "obj_event_gift", Instance)
  CURSOR_NAME(92)
  VARIABLE(std::string, e_name, "")
  VARIABLE(std::string, e_tag, "")
  VARIABLE(bool, gift_open, false)
  VARIABLE(ListRef, gift_timer, std::make_shared<List>(2, Value(0)))  // units to the voice, and to the next firework
  VARIABLE(int, gift_count, 0)  // fireworks so far
  VARIABLE(double, gift_timer_delete, 0)  // units that it has been open
  VARIABLE(int, interaction_type, 6)      // the sign above it

  // What shadows are made of.
  Sprite shadow_sprite;
  double shadow_frame = 0;
  bool shadow_bottom = false;
  double shadow_yoffset = 4;

  EventGiftObject() { image_speed = 0; }

  void created() override;
  void begin_step() override;
  void step() override;
  void draw() override;

 private:
  void open();
  void celebrate();
  void give();

  bool has_spoken_ = false;
  double confetti_frame_ = 0;
};

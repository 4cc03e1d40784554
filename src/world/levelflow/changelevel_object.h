#pragma once

#include <string>

#include "runtime/instances.h"

// The way out of a level: a zone that leads to another room. Custom maps are no part of the campaign, so there it is a
// hole that ends the run.
class ChangelevelObject : public Instance {
  OBJECT(ChangelevelObject, "obj_changelevel", Instance)
  VARIABLE(std::string, next_level, "")  // the room that it leads to; "" where the level leads anyway

  ChangelevelObject() { visible = false; }

  void begin_step() override;
  COLLISION("obj_Player", touch_player);

 protected:
  virtual void leave_level();
};

#pragma once

#include "player/hit.h"
#include "runtime/instances.h"

// A pane in a wall. Whatever hits it breaks it, once.
class WindowObject : public Instance {
  OBJECT(WindowObject, "obj_window", Instance)
  VARIABLE(bool, destroyed, false)

  WindowObject() { image_speed = 0; }

  void destroy();

  void created() override { depth = 0; }
  void step() override;

  TAKES_HITS;
};

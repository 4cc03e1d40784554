#pragma once

#include "core/cursor_name.h"
#include "player/hit.h"
#include "runtime/instances.h"

// A pane in a wall. Whatever hits it breaks it, once.
class WindowObject : public Instance {
  OBJECT(WindowObject, "obj_window", Instance)
  CURSOR_NAME(40)
  VARIABLE(bool, destroyed, false)

  WindowObject() { image_speed = 0; }

  void destroy();

  void created() override { depth = 0; }
  void step() override;

  TAKES_HITS;
};

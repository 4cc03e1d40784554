#pragma once

#include "runtime/instances.h"

// A window that can be broken.
class WindowObject : public Instance {
  OBJECT(WindowObject, "obj_window", Instance)
  VARIABLE(bool, destroyed, false)

  void destroy() { destroyed = true; }  // it breaks, once
};

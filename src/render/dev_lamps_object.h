#pragma once

#include <string>

#include "runtime/instances.h"

// A lamp. Its light shows whether or not its picture does.
class DevLampsObject : public Instance {
  OBJECT(DevLampsObject, "obj_dev_lamps", Instance)
  VARIABLE(std::string, glare, "")  // the sprite of its glow
  VARIABLE(double, glare_size, 0.5)
  VARIABLE(bool, lantern_immunity, false)  // it burns even where the lantern comes
};

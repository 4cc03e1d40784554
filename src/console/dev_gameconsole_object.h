#pragma once

#include "runtime/instances.h"

// The developer console. It is open while one exists.
class DevGameconsoleObject : public Instance {
  OBJECT(DevGameconsoleObject, "obj_dev_gameconsole", Instance)
};

#pragma once

#include <string>

#include "runtime/instances.h"

// The developer console. It is open while one exists.
class DevGameconsoleObject : public Instance {
  OBJECT(DevGameconsoleObject, "obj_dev_gameconsole", Instance)
  VARIABLE(std::string, name, "")  // the line to be carried out

  void step() override;
};

#pragma once

#include "runtime/instances.h"

// The rules of a level. Its position is the point that the camera follows.
class ControllerObject : public Instance {
  OBJECT(ControllerObject, "obj_controller", Instance)
};

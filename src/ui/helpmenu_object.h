#pragma once

#include "runtime/instances.h"

// The help screen.
class HelpmenuObject : public Instance {
  OBJECT(HelpmenuObject, "obj_helpmenu", Instance)
};

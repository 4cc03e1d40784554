#pragma once

#include "runtime/instances.h"

// Marks where instances may stand: the playable zones.
class CheckboxObject : public Instance {
  OBJECT(CheckboxObject, "obj_checkbox", Instance)
  CheckboxObject() { visible = false; }
};

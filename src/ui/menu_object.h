#pragma once

#include "runtime/instances.h"

// The main menu.
class MenuObject : public Instance {
  OBJECT(MenuObject, "obj_menu", Instance)
};

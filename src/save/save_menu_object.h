#pragma once

#include "runtime/instances.h"

// The menu over a sigil in which the player saves.
class SaveMenuObject : public Instance {
  OBJECT(SaveMenuObject, "obj_save_menu", Instance)
};

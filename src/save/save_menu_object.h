#pragma once

#include "level/one_of_a_kind.h"
#include "runtime/instances.h"

// The menu over a sigil in which the player saves.
class SaveMenuObject : public Instance {
  OBJECT(SaveMenuObject, "obj_save_menu", Instance)

  void created() override { leaves_as_second(*this); }
};

#pragma once

#include "core/cursor_name.h"
#include "world/props/interact_usable_object.h"

// A fridge. Its light is on while the door is open, from frame 2.
class InteractFridgeObject : public InteractUsableObject {
  OBJECT(InteractFridgeObject, "obj_interact_fridge", InteractUsableObject)
  CURSOR_NAME(59)
};

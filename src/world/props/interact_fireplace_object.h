#pragma once

#include "core/cursor_name.h"
#include "world/props/interact_usable_object.h"

// A fireplace that the player can light.
class InteractFireplaceObject : public InteractUsableObject {
  OBJECT(InteractFireplaceObject, "obj_interact_fireplace", InteractUsableObject)
  CURSOR_NAME(58)
  VARIABLE(bool, fireplace_activated, false)
  VARIABLE(int, fireplace_color_light, 0x0fd2fa)
  VARIABLE(int, fireplace_color_bloom, 0xaff0ff)
};

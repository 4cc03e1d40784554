#pragma once

#include "runtime/instances.h"

// The floor under the player's feet: what steps sound like.
class DevMaterialsObject : public Instance {
  OBJECT(DevMaterialsObject, "obj_dev_materials", Instance)
};

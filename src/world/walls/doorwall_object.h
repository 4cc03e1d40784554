#pragma once

#include "world/walls/solidstructure_object.h"

// What a shut door blocks the way with.
class DoorwallObject : public SolidstructureObject {
  OBJECT(DoorwallObject, "obj_doorwall", SolidstructureObject)
  VARIABLE_NOT_SAVED(InstanceRef, e_temp_owner, InstanceRef())
};

#pragma once

#include "world/walls/solidstructure_object.h"

// The body of a prop: stops walkers.
class CyclerwallObject : public SolidstructureObject {
  OBJECT(CyclerwallObject, "obj_cyclerwall", SolidstructureObject)
  VARIABLE_NOT_SAVED(InstanceRef, e_temp_owner, InstanceRef())
};

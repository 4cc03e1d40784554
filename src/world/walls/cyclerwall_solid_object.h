#pragma once

#include "world/walls/solidwall_object.h"

// The body of a large prop: stops sight, shots and teleports as well.
class CyclerwallSolidObject : public SolidwallObject {
  OBJECT(CyclerwallSolidObject, "obj_cyclerwall_solid", SolidwallObject)
  VARIABLE_NOT_SAVED(InstanceRef, e_temp_owner, InstanceRef())
};

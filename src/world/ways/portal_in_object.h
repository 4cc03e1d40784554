#pragma once

#include "runtime/instances.h"

// Where a portal is entered.
class PortalInObject : public Instance {
  OBJECT(PortalInObject, "obj_portalIn", Instance)
};

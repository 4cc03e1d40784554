#pragma once

#include "core/cursor_name.h"
#include "runtime/instances.h"

// Where a portal is entered.
class PortalInObject : public Instance {
  OBJECT(PortalInObject, "obj_portalIn", Instance)
  CURSOR_NAME(161)
};

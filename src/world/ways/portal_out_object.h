#pragma once

#include "runtime/instances.h"

// Where portals lead.
class PortalOutObject : public Instance {
  OBJECT(PortalOutObject, "obj_portalOut", Instance)
};

#pragma once

#include "runtime/instances.h"

// A gift that only Christmas brings.
class EventGiftObject : public Instance {
  OBJECT(EventGiftObject, "obj_event_gift", Instance)
};

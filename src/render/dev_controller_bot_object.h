#pragma once

#include "runtime/instances.h"

// Paints the floor: blood, scorches and shadows.
class DevControllerBotObject : public Instance {
  OBJECT(DevControllerBotObject, "obj_dev_controller_bot", Instance)
};

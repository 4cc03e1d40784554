#pragma once

#include "level/one_of_a_kind.h"
#include "runtime/instances.h"

// Paints the floor: blood, scorches and shadows.
class DevControllerBotObject : public Instance {
  OBJECT(DevControllerBotObject, "obj_dev_controller_bot", Instance)

  void created() override { leaves_as_second(*this); }
};

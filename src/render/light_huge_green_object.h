#pragma once

#include "render/dev_lamps_object.h"

// A wide green light that is never switched off.
class LightHugeGreenObject : public DevLampsObject {
  OBJECT(LightHugeGreenObject, "obj_light_huge_green", DevLampsObject)
};

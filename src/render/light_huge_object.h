#pragma once

#include "render/dev_lamps_object.h"

// A lamp that lights a whole hall.
class LightHugeObject : public DevLampsObject {
  OBJECT(LightHugeObject, "obj_light_huge", DevLampsObject)
};

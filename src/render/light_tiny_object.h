#pragma once

#include "render/dev_lamps_object.h"

// A lamp as small as a pilot light.
class LightTinyObject : public DevLampsObject {
  OBJECT(LightTinyObject, "obj_light_tiny", DevLampsObject)
  LightTinyObject() { glare_size = 0.1; }
};

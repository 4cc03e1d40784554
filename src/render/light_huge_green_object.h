#pragma once

#include "render/light_huge_object.h"

// A wide green light that is never switched off.
class LightHugeGreenObject : public LightHugeObject {
  OBJECT(LightHugeGreenObject, "obj_light_huge_green", LightHugeObject)
  LightHugeGreenObject() { light_color = 0xbee494; }
};

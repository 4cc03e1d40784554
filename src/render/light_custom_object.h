#pragma once

#include "render/dev_lamps_object.h"

// A light of any size and colour that can pulse.
class LightCustomObject : public DevLampsObject {
  OBJECT(LightCustomObject, "obj_light_custom", DevLampsObject)
  VARIABLE(double, lightCustom_sizeX, 1)
  VARIABLE(double, lightCustom_sizeY, 1)
  VARIABLE(int, lightCustom_color, 0xffffff)
  VARIABLE(bool, lightCustom_pulse, false)
  VARIABLE(double, lightCustom_minAlpha, 0)
  VARIABLE(double, lightCustom_pulseSpeed, 0.01)
  VARIABLE(double, lightCustom_alpha, 1)
};

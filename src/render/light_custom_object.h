#pragma once

#include "core/variable_notes.h"
#include "render/dev_lamps_object.h"

// A light of any picture, size and colour. It can pulse and turn.
class LightCustomObject : public DevLampsObject {
  OBJECT(LightCustomObject, "obj_light_custom", DevLampsObject)
  VARIABLE(Sprite, lightCustom_sprite, "spr_light")
  MAPS_LEAVE_OUT("lightCustom_sprite")
  VARIABLE(double, lightCustom_sizeX, 1)
  VARIABLE(double, lightCustom_sizeY, 1)
  VARIABLE(int, lightCustom_color, 0xffffff)
  VARIABLE(double, lightCustom_alpha, 1)
  VARIABLE(bool, lightCustom_pulse, false)
  VARIABLE(double, lightCustom_pulseSpeed, 0)  // opacity and degrees change by so much in a unit
  VARIABLE(double, lightCustom_minAlpha, 0)
  VARIABLE(bool, lightCustom_fadeIn, false)
  VARIABLE(bool, lightCustom_rotation, false)
  VARIABLE(bool, lightCustom_directionRight, false)
  VARIABLE(double, lightCustom_rotationSpeed, 1)
  VARIABLE(double, lightCustom_angle, 0)

  void step() override;
};

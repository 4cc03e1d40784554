#pragma once

#include <string>

#include "entities/entity_object.h"

// A light that a map's maker wires: it can pulse, turn, follow somebody and be switched on and off. The level's dark
// and its glare ask each of them in every frame.
class LightEntity : public EntityObject {
  OBJECT(LightEntity, "ent_light", EntityObject)
  VARIABLE(std::string, e_light_sprite, "spr_light")
  VARIABLE(double, e_light_sizeX, 1)
  VARIABLE(double, e_light_sizeY, 1)
  VARIABLE(int, e_light_color, 0xffffff)
  VARIABLE(double, e_light_pulse, 0)
  VARIABLE(double, e_light_alpha, 1)
  VARIABLE(double, e_light_angle, 0)
  VARIABLE(bool, e_light_lant, false)  // it burns even where the lantern comes
  VARIABLE(double, e_light_image, 0)
  VARIABLE(bool, e_glare, false)
  VARIABLE(std::string, e_glare_sprite, "spr_glow_lights")
  VARIABLE(double, e_glare_xscale, 0.5)
  VARIABLE(double, e_glare_yscale, 0.5)
  VARIABLE(double, e_glare_alpha, 0.25)
  VARIABLE(double, e_glare_minAlpha, 0.1)
  VARIABLE(double, e_glare_cinx, 1)
  VARIABLE(double, e_glare_ciny, 1)
  VARIABLE(double, e_glare_cindir, 0)

  bool e_term_draw = false;  // it burns in this frame

  void step() override;

  // Into the target, at a place of it.
  void draw_light(double x, double y);
  void draw_glare(double x, double y, double xscale, double yscale, double angle, double alpha);
};

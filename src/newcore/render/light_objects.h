#pragma once

#include <optional>

#include "newcore/render/lens_flare.h"
#include "newcore/render/lights.h"
#include "runtime/instance.h"

// Lamps and flares that stand in a room. They show nothing of themselves and shine from where they were placed.

class PointLightObject : public Instance {
  OBJECT(PointLightObject, "obj_point_light", Instance)
  VARIABLE(double, outer_radius, 128)
  VARIABLE(double, inner_radius, 16)
  VARIABLE(int, colour, color::white)
  VARIABLE(double, intensity, 1)
  VARIABLE(double, exponent, 1)
  VARIABLE(bool, flicker_enable, false)
  VARIABLE(double, flicker_min_alpha, 0)
  VARIABLE(double, flicker_max_alpha, 1)

  PointLightObject() { visible = false; }
  void begin_step() override { light_source(); }
  BaseLight& light_source();

 private:
  std::optional<PointLight> light_;  // made when it is first needed: its values come after it
};

class SpotLightObject : public Instance {
  OBJECT(SpotLightObject, "obj_spot_light", Instance)
  VARIABLE(double, outer_radius, 200)
  VARIABLE(double, inner_radius, 50)
  VARIABLE(int, colour, color::white)
  VARIABLE(double, intensity, 1)
  VARIABLE(double, exponent, 1)
  VARIABLE(double, outer_angle, 45)
  VARIABLE(double, inner_angle, 22.5)
  VARIABLE(bool, flicker_enable, false)
  VARIABLE(double, flicker_min_alpha, 0)
  VARIABLE(double, flicker_max_alpha, 1)

  SpotLightObject() { visible = false; }
  void begin_step() override { light_source(); }
  BaseLight& light_source();

 private:
  std::optional<SpotLight> light_;
};

class LensFlareObject : public Instance {
  OBJECT(LensFlareObject, "obj_lens_flare", Instance)
  VARIABLE(std::string, bloom_sprite_file, "sprites/spr_glow_fire.json")
  VARIABLE(std::string, flare_sprite_file, "sprites/spr_lens_flare.json")
  VARIABLE(double, bloom_scale, 0.5)
  VARIABLE(double, flare_xscale, 3)
  VARIABLE(double, flare_yscale, 2)
  VARIABLE(int, colour, color::white)
  VARIABLE(bool, flicker_enable, false)
  VARIABLE(double, flicker_min_alpha, 0)
  VARIABLE(double, flicker_max_alpha, 1)

  LensFlareObject() { visible = false; }
  void begin_step() override { flare_source(); }
  LensFlare& flare_source();

 private:
  std::optional<LensFlare> flare_;
};

#include "newcore/render/light_objects.h"

namespace {

// What all of them read from their own variables.
template <class Lamp>
BaseLight::Look look_of(const Lamp& lamp) {
  return {lamp.outer_radius, lamp.inner_radius, lamp.colour, lamp.intensity, lamp.exponent};
}

template <class Lamp>
void flicker_as_told(const Lamp& lamp, Flicker& source) {
  if (lamp.flicker_enable) source.set_flicker(lamp.flicker_min_alpha, lamp.flicker_max_alpha);
}

}  // namespace

BaseLight& PointLightObject::light_source() {
  if (!light_) flicker_as_told(*this, light_.emplace(x, y, look_of(*this)));
  return *light_;
}

BaseLight& SpotLightObject::light_source() {
  if (!light_) flicker_as_told(*this, light_.emplace(x, y, look_of(*this), direction, inner_angle, outer_angle));
  return *light_;
}

LensFlare& LensFlareObject::flare_source() {
  if (!flare_)
    flicker_as_told(*this, flare_.emplace(x, y, LensFlare::Look{bloom_sprite_file, flare_sprite_file, bloom_scale,
                                                                flare_xscale, flare_yscale, colour}));
  return *flare_;
}

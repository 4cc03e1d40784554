#include "newcore/render/lights.h"

#include <numbers>

#include "runtime/draw.h"

void BaseLight::shine(shader::Program program, const Position& offset) const {
  if (!enabled) return;
  const double left = x - offset.x, top = y - offset.y, radius = look.outer_radius, strength = now() / 255;
  shader::use(program);
  shader::set(program, "u_light_pos", {left, top});
  shader::set(program, "u_outer_radius", radius);
  shader::set(program, "u_inner_radius", look.inner_radius);
  shader::set(program, "u_intensity", look.intensity);
  shader::set(program, "u_exponent", look.exponent);
  shader::set(program, "u_color", {color::red_of(look.colour) * strength, color::green_of(look.colour) * strength,
                                   color::blue_of(look.colour) * strength});
  draw::rectangle(left - radius, top - radius, left + radius, top + radius);
  shader::use(shader::Program::none);
}

void SpotLight::draw_light(const Position& offset) const {
  constexpr double radians = std::numbers::pi / 180;
  shader::set(shader::Program::spot_light, "u_direction", direction * radians);
  shader::set(shader::Program::spot_light, "u_inner_angle", inner_angle * radians);
  shader::set(shader::Program::spot_light, "u_outer_angle", outer_angle * radians);
  shine(shader::Program::spot_light, offset);
}

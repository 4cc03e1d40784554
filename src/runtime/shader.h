#pragma once

#include <initializer_list>
#include <string_view>

// The programs that colour pixels in special ways, with the uniforms that the game sets by name. A uniform
// keeps its value between draws; an unknown name is ignored.
//
//   point_light           u_light_pos (in the target's units), u_outer_radius, u_inner_radius, u_color (0 to 1 each),
//                         u_intensity, u_exponent; over any shape that covers the light
//   spot_light            the same, u_direction, u_inner_angle, u_outer_angle (radians, from the cone's axis)
//   vignette              strength; over one rectangle, to be multiplied
//   film_grain            u_time (seconds), u_opacity, u_colored (0 or 1); over one rectangle
//   shadow                a surface or sprite becomes its shadow
//   chromatic_aberration  over one shape, to be added
//   touch_button          brightness, added to a sprite
namespace shader {

enum class Program { none, point_light, spot_light, vignette, film_grain, shadow, chromatic_aberration, touch_button };

void use(Program program);  // until the next call; none at the start of a frame
void set(Program program, std::string_view uniform, std::initializer_list<double> values);
inline void set(Program program, std::string_view uniform, double value) { set(program, uniform, {value}); }

}  // namespace shader

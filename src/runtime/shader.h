#pragma once

#include <initializer_list>
#include <string_view>

#include "runtime/surface.h"

// The programs that colour pixels in special ways, with the uniforms that the game sets by name. A uniform
// keeps its value between draws; an unknown name is ignored.
namespace shader {

enum class Program { none, point_light, spot_light, vignette, film_grain, shadow, chromatic_aberration, touch_button };

void use(Program program);  // until the next call; none at the start of a frame
void set(Program program, std::string_view uniform, std::initializer_list<double> values);
inline void set(Program program, std::string_view uniform, double value) { set(program, uniform, {value}); }
void set_texture(Program program, std::string_view uniform, const Surface& surface);

}  // namespace shader

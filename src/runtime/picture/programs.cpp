#include "runtime/picture/programs.h"

namespace picture {
namespace {

// `place` runs from 0 to 1 over the drawn shape, `position` is in the units of the target.
const std::array<ProgramText, program_count> first_texts{{
    // none
    {"vec4 source() { return texel(place); }", {}},

    // point_light: full within the inner radius, nothing from the outer one on
    {R"(
float strength() {
  float away = distance(position, u_light_pos);
  float reach = max(u_outer_radius - u_inner_radius, 0.001);
  return pow(clamp((u_outer_radius - away) / reach, 0.0, 1.0), max(u_exponent, 0.001));
}
vec4 source() {
  float light = strength() * u_intensity;
  return vec4(u_color * light, min(light, 1.0));
})",
     {{{"u_light_pos", 2, {}},
       {"u_outer_radius", 1, {}},
       {"u_inner_radius", 1, {}},
       {"u_color", 3, {1, 1, 1}},
       {"u_intensity", 1, {1}},
       {"u_exponent", 1, {1}}}}},

    // spot_light: the same within a cone; angles are measured from its axis
    {R"(
float strength() {
  vec2 way = position - u_light_pos;
  float away = length(way);
  float reach = max(u_outer_radius - u_inner_radius, 0.001);
  float fall = pow(clamp((u_outer_radius - away) / reach, 0.0, 1.0), max(u_exponent, 0.001));
  vec2 axis = vec2(cos(u_direction), -sin(u_direction));
  float off = away < 0.001 ? 0.0 : acos(clamp(dot(way / away, axis), -1.0, 1.0));
  float cone = 1.0 - smoothstep(min(u_inner_angle, u_outer_angle - 0.001), u_outer_angle, off);
  return fall * cone;
}
vec4 source() {
  float light = strength() * u_intensity;
  return vec4(u_color * light, min(light, 1.0));
})",
     {{{"u_light_pos", 2, {}},
       {"u_outer_radius", 1, {}},
       {"u_inner_radius", 1, {}},
       {"u_color", 3, {1, 1, 1}},
       {"u_intensity", 1, {1}},
       {"u_exponent", 1, {1}},
       {"u_direction", 1, {}},
       {"u_inner_angle", 1, {}},
       {"u_outer_angle", 1, {}}}}},

    // vignette: white in the middle, darker towards the corners, to be multiplied
    {R"(
vec4 source() {
  vec2 edge = place * (1.0 - place);
  float light = pow(clamp(16.0 * edge.x * edge.y, 0.0, 1.0), 0.16 * strength);
  return vec4(vec3(light), 1.0);
})",
     {{{"strength", 1, {1}}}}},

    // film_grain: one value for each pixel of the target, made of whole numbers so that it is the same everywhere
    {R"(
uint scattered(uint seed) {
  seed = (seed ^ 61u) ^ (seed >> 16u);
  seed *= 9u;
  seed ^= seed >> 4u;
  seed *= 0x27d4eb2du;
  return seed ^ (seed >> 15u);
}
float noise(uint channel) {
  uvec2 cell = uvec2(ivec2(floor(position)));
  uint moment = uint(int(u_time * 60.0));
  return float(scattered(cell.x + 4096u * cell.y + scattered(moment * 4u + channel)) & 255u) / 255.0;
}
vec4 source() {
  float grey = noise(0u);
  vec3 grain = mix(vec3(grey), vec3(grey, noise(1u), noise(2u)), u_colored);
  return vec4(grain * u_opacity, 1.0);
})",
     {{{"u_time", 1, {}}, {"u_opacity", 1, {1}}, {"u_colored", 1, {}}}}},

    // shadow: whatever covers becomes black, half as dense and with soft edges
    {R"(
vec4 source() {
  vec2 step = 0.75 / texels();
  float cover = texel(place).a * 2.0 + texel(place + vec2(step.x, 0.0)).a + texel(place - vec2(step.x, 0.0)).a +
                texel(place + vec2(0.0, step.y)).a + texel(place - vec2(0.0, step.y)).a;
  return vec4(0.0, 0.0, 0.0, cover / 6.0 * 0.5);
})",
     {}},

    // chromatic_aberration: a ring of light that a lens splits into its colours
    {R"(
float ring(float away, float radius) {
  float off = (away - radius) / 0.09;
  return exp(-off * off);
}
vec4 source() {
  float away = length(place * 2.0 - 1.0);
  vec3 split = vec3(ring(away, 0.78), ring(away, 0.70), ring(away, 0.62));
  split *= 1.0 - smoothstep(0.85, 1.0, away);
  return vec4(split, max(split.r, max(split.g, split.b)));
})",
     {}},

    // touch_button: a pressed button lights up
    {R"(
vec4 source() {
  vec4 color = texel(place);
  return vec4(min(color.rgb + brightness * color.a, vec3(color.a)), color.a);
})",
     {{{"brightness", 1, {}}}}},
}};
std::array<ProgramText, program_count> texts = first_texts;

}  // namespace

ProgramText& program_text(shader::Program program) { return texts[static_cast<int>(program)]; }
void reset_uniforms() { texts = first_texts; }

}  // namespace picture

#include "render/thunder_bolt.h"

#include <algorithm>
#include <vector>

#include "level/globals_level.h"
#include "runtime/numbers.h"
#include "runtime/room.h"

const Surface& thunder_surface() {
  Surface& surface = global::surface_thunder;
  if (!surface.exists()) surface = Surface(room::width(), room::height());
  return surface;
}

void thunder_start(double from_x, double from_y, double to_x, double to_y, Color color_a, Color color_b,
                   Color glow_color, double step, double jitter) {
  const double direction = direction_to(from_x, from_y, to_x, to_y);
  // Beyond the room nobody sees its corners.
  const double length = std::min(distance_between(from_x, from_y, to_x, to_y), room::width() + room::height());
  const auto corner = [&](double x, double y) {
    return draw::Vertex{.x = x, .y = y, .color = color::mix(color_a, color_b, chance::real(1))};
  };
  const draw::Keep keep;
  draw::set_blend(draw::Blend::add);
  std::vector<draw::Vertex> bolt{corner(from_x, from_y)};
  for (double way = step; way < length; way += step) {
    const double aside = direction + (chance::one_in(2) ? 90 : -90), wander = chance::real(jitter / 2);
    const double x = from_x + offset_x(way, direction) + offset_x(wander, aside);
    const double y = from_y + offset_y(way, direction) + offset_y(wander, aside);
    draw::circle_gradient(x, y, step, glow_color, color::black);
    bolt.push_back(corner(x, y));
  }
  bolt.push_back(corner(to_x, to_y));
  draw::set_blend(draw::Blend::normal);
  draw::set_alpha(1);
  draw::primitive(draw::Primitive::line_strip, bolt);
}

#pragma once

#include "runtime/picture/painter.h"
#include "runtime/picture/pictures.h"

// Pictures and plain shapes as quads.
namespace picture {

// Lays a picture's own pixels out on the target: scaled, then turned about a point.
struct Layout {
  double x = 0, y = 0;  // where the point (0, 0) comes to
  double xscale = 1, yscale = 1;
  Turn turn;
  double shown_x(double px, double py) const { return x + turn.x(px * xscale, py * yscale); }
  double shown_y(double px, double py) const { return y + turn.y(px * xscale, py * yscale); }
};

inline void set(Vertex& vertex, double x, double y, float u, float v, std::uint32_t ink, float layer) {
  vertex = {static_cast<float>(x), static_cast<float>(y), u, v, ink, layer};
}

// The place's picture between two corners of the layout.
inline void put(const Place& place, const Layout& layout, double left, double top, double right, double bottom,
                std::uint32_t ink) {
  Vertex* quad = painter.quads(1, place.texture);
  if (!quad) return;
  if (layout.turn.sine == 0 && layout.turn.cosine == 1) {
    const double x1 = layout.x + left * layout.xscale, x2 = layout.x + right * layout.xscale;
    const double y1 = layout.y + top * layout.yscale, y2 = layout.y + bottom * layout.yscale;
    set(quad[0], x1, y1, place.left, place.top, ink, place.layer);
    set(quad[1], x2, y1, place.right, place.top, ink, place.layer);
    set(quad[2], x2, y2, place.right, place.bottom, ink, place.layer);
    set(quad[3], x1, y2, place.left, place.bottom, ink, place.layer);
    return;
  }
  // The corners differ by the turned sides alone.
  const double x = layout.shown_x(left, top), y = layout.shown_y(left, top);
  const double wide = (right - left) * layout.xscale, high = (bottom - top) * layout.yscale;
  const double wide_x = wide * layout.turn.cosine, wide_y = -wide * layout.turn.sine;
  const double high_x = high * layout.turn.sine, high_y = high * layout.turn.cosine;
  set(quad[0], x, y, place.left, place.top, ink, place.layer);
  set(quad[1], x + wide_x, y + wide_y, place.right, place.top, ink, place.layer);
  set(quad[2], x + wide_x + high_x, y + wide_y + high_y, place.right, place.bottom, ink, place.layer);
  set(quad[3], x + high_x, y + high_y, place.left, place.bottom, ink, place.layer);
}

// A part of a sprite's frame, in the frame's pixels, between two corners of the layout.
void put_frame(Sprite key, StoredSprite& sprite, int frame, const draw::Part& part, const Layout& layout, double left,
               double top, double right, double bottom, std::uint32_t ink);

// A plain shape with four corners in a circle. Over it runs a shader's place from (0, 0) to (1, 1).
struct Corner {
  double x, y;
  std::uint32_t ink;
};
void put_plain(const Corner& first, const Corner& second, const Corner& third, const Corner& fourth);

}  // namespace picture

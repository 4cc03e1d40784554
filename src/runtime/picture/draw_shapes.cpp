#include <algorithm>
#include <cmath>
#include <numbers>

#include "runtime/numbers.h"
#include "runtime/picture/quads.h"

using namespace picture;

namespace picture {

void put_plain(const Corner& first, const Corner& second, const Corner& third, const Corner& fourth) {
  const Corner* const corners[] = {&first, &second, &third, &fourth};
  Vertex* quad = painter.quads(1, 0);
  if (!quad) return;
  const bool placed = painter.brush().program != shader::Program::none;
  constexpr float places[4][2] = {{0, 0}, {1, 0}, {1, 1}, {0, 1}};
  for (int i = 0; i < 4; ++i)
    set(quad[i], corners[i]->x, corners[i]->y, placed ? places[i][0] : Painter::white_u,
        placed ? places[i][1] : Painter::white_v, corners[i]->ink, 0);
}

namespace {

std::uint32_t current_ink() { return painter.ink(painter.brush().color, painter.brush().alpha); }
std::uint32_t ink_of(Color color) { return painter.ink(color, painter.brush().alpha); }
bool unseen() { return painter.invisible(painter.brush().alpha); }

void put_box(double left, double top, double right, double bottom, std::uint32_t ink) {
  put_plain({left, top, ink}, {right, top, ink}, {right, bottom, ink}, {left, bottom, ink});
}

void put_triangle(const Corner& a, const Corner& b, const Corner& c) { put_plain(a, b, c, c); }

// Through the middles of the pixels that the ends name, and to their far sides.
void put_line(double x1, double y1, double x2, double y2, double width, std::uint32_t from, std::uint32_t to) {
  x1 += 0.5, y1 += 0.5, x2 += 0.5, y2 += 0.5;
  const double length = std::hypot(x2 - x1, y2 - y1);
  const double along_x = length > 0 ? (x2 - x1) / length : 1, along_y = length > 0 ? (y2 - y1) / length : 0;
  const double side_x = -along_y * width / 2, side_y = along_x * width / 2;
  x1 -= along_x / 2, y1 -= along_y / 2, x2 += along_x / 2, y2 += along_y / 2;
  put_plain({x1 - side_x, y1 - side_y, from}, {x2 - side_x, y2 - side_y, to}, {x2 + side_x, y2 + side_y, to},
            {x1 + side_x, y1 + side_y, from});
}

// Enough corners that nobody sees them, few enough to cost nothing.
int corners_of(double radius) { return whole_of(std::clamp(radius + 12, 16.0, 96.0)) / 2 * 2; }

void put_ellipse(double x, double y, double across, double down, std::uint32_t inside, std::uint32_t edge,
                 bool outline) {
  const int count = corners_of(std::max(across, down));
  const auto corner = [&](int i, double in) {
    const double angle = i * 2 * std::numbers::pi / count;
    return Corner{x + std::cos(angle) * (across - in), y + std::sin(angle) * (down - in), edge};
  };
  if (outline) {
    for (int i = 0; i < count; ++i) put_plain(corner(i, 0), corner(i + 1, 0), corner(i + 1, 1), corner(i, 1));
    return;
  }
  const Corner middle{x, y, inside};
  for (int i = 0; i < count; i += 2) put_plain(middle, corner(i, 0), corner(i + 1, 0), corner(i + 2, 0));
}

}  // namespace
}  // namespace picture

namespace draw {

void rectangle(double x1, double y1, double x2, double y2, bool outline) {
  if (unseen()) return;
  const double left = std::min(x1, x2), right = std::max(x1, x2) + 1;
  const double top = std::min(y1, y2), bottom = std::max(y1, y2) + 1;
  const std::uint32_t ink = current_ink();
  if (!outline || right - left <= 2 || bottom - top <= 2) return put_box(left, top, right, bottom, ink);
  put_box(left, top, right, top + 1, ink);
  put_box(left, bottom - 1, right, bottom, ink);
  put_box(left, top + 1, left + 1, bottom - 1, ink);
  put_box(right - 1, top + 1, right, bottom - 1, ink);
}

void pane(double x1, double y1, double x2, double y2, Color color, double alpha) {
  const Keep keep;
  set_color(color);
  set_alpha(alpha);
  rectangle(x1, y1, x2, y2);
}

void rectangle_gradient(double x1, double y1, double x2, double y2, Color top_left, Color top_right,
                        Color bottom_right, Color bottom_left, bool outline) {
  if (unseen()) return;
  const double left = std::min(x1, x2), right = std::max(x1, x2) + 1;
  const double top = std::min(y1, y2), bottom = std::max(y1, y2) + 1;
  const std::uint32_t inks[4] = {ink_of(top_left), ink_of(top_right), ink_of(bottom_right), ink_of(bottom_left)};
  if (outline) {
    put_line(left, top, right - 1, top, 1, inks[0], inks[1]);
    put_line(right - 1, top, right - 1, bottom - 1, 1, inks[1], inks[2]);
    put_line(right - 1, bottom - 1, left, bottom - 1, 1, inks[2], inks[3]);
    put_line(left, bottom - 1, left, top, 1, inks[3], inks[0]);
    return;
  }
  // Four triangles round the middle: two would show their common side.
  const Color middle_color = color::mix(color::mix(top_left, bottom_right, 0.5), color::mix(top_right, bottom_left, 0.5), 0.5);
  const picture::Corner middle{(left + right) / 2, (top + bottom) / 2, ink_of(middle_color)};
  const picture::Corner corners[4] = {{left, top, inks[0]}, {right, top, inks[1]}, {right, bottom, inks[2]}, {left, bottom, inks[3]}};
  put_plain(middle, corners[0], corners[1], corners[2]);
  put_plain(middle, corners[2], corners[3], corners[0]);
}

void circle(double x, double y, double radius, bool outline) {
  if (unseen()) return;
  put_ellipse(x, y, radius, radius, current_ink(), current_ink(), outline);
}

void circle_gradient(double x, double y, double radius, Color inside, Color edge, bool outline) {
  if (unseen()) return;
  put_ellipse(x, y, radius, radius, ink_of(inside), ink_of(edge), outline);
}

void ellipse(double x1, double y1, double x2, double y2, bool outline) {
  if (unseen()) return;
  put_ellipse((x1 + x2) / 2, (y1 + y2) / 2, std::abs(x2 - x1) / 2, std::abs(y2 - y1) / 2, current_ink(), current_ink(),
              outline);
}

void line(double x1, double y1, double x2, double y2, double width) {
  if (unseen()) return;
  put_line(x1, y1, x2, y2, width, current_ink(), current_ink());
}

void triangle(double x1, double y1, double x2, double y2, double x3, double y3, bool outline) {
  if (unseen()) return;
  const std::uint32_t ink = current_ink();
  if (!outline) return put_triangle({x1, y1, ink}, {x2, y2, ink}, {x3, y3, ink});
  put_line(x1, y1, x2, y2, 1, ink, ink);
  put_line(x2, y2, x3, y3, 1, ink, ink);
  put_line(x3, y3, x1, y1, 1, ink, ink);
}

void point(double x, double y) { point(x, y, painter.brush().color, painter.brush().alpha); }

void point(double x, double y, Color color, double alpha) {
  if (painter.invisible(alpha)) return;
  put_box(x, y, x + 1, y + 1, painter.ink(color, alpha));
}

namespace {

// Calls `triangle(a, b, c)` with the numbers of each triangle's vertices.
template <class Triangle>
void each_triangle(Primitive kind, std::size_t count, Triangle triangle) {
  for (std::size_t i = 2; i < count; i += kind == Primitive::triangles ? 3 : 1)
    triangle(kind == Primitive::triangle_fan ? 0 : i - 2, i - 1, i);
}

void primitive_on(Primitive kind, const std::vector<Vertex>& vertices, const Place& place) {
  const auto put_one = [&](const Vertex& from, picture::Vertex& to) {
    picture::set(to, from.x, from.y, place.left + float(std::clamp(from.u, 0.0, 1.0)) * (place.right - place.left),
                 place.top + float(std::clamp(from.v, 0.0, 1.0)) * (place.bottom - place.top),
                 painter.ink(from.color, std::clamp(from.alpha, 0.0, 1.0)), std::max(place.layer, 0.0f));
  };
  each_triangle(kind, vertices.size(), [&](std::size_t a, std::size_t b, std::size_t c) {
    picture::Vertex* quad = painter.quads(1, place.texture);
    if (!quad) return;
    put_one(vertices[a], quad[0]);
    put_one(vertices[b], quad[1]);
    put_one(vertices[c], quad[2]);
    quad[3] = quad[2];
  });
}

}  // namespace

void primitive(Primitive kind, const std::vector<Vertex>& vertices) {
  const auto ink = [](const Vertex& vertex) { return painter.ink(vertex.color, std::clamp(vertex.alpha, 0.0, 1.0)); };
  if (kind == Primitive::points) {
    for (const Vertex& vertex : vertices) point(vertex.x, vertex.y, vertex.color, vertex.alpha);
  } else if (kind == Primitive::lines || kind == Primitive::line_strip) {
    for (std::size_t i = 1; i < vertices.size(); i += kind == Primitive::lines ? 2 : 1) {
      const Vertex &from = vertices[i - 1], &to = vertices[i];
      put_line(from.x, from.y, to.x, to.y, 1, ink(from), ink(to));
    }
  } else if (painter.brush().program != shader::Program::none) {
    primitive_on(kind, vertices, {0, 0, 1, 1, 0, 0});  // the shader's own places
  } else {
    primitive_on(kind, vertices, {Painter::white_u, Painter::white_v, Painter::white_u, Painter::white_v, 0, 0});
  }
}

void primitive(Primitive kind, const std::vector<Vertex>& vertices, Sprite key, double frame) {
  StoredSprite* sprite = sprite_store::find(key);
  if (!sprite || !Pictures::fits_atlas(sprite->width, sprite->height)) return;
  painter.count_sprite();
  primitive_on(kind, vertices, Place(pictures.frame(key, *sprite, sprite->frame_of(frame))));
}

void primitive(Primitive kind, const std::vector<Vertex>& vertices, const Surface& surface) {
  if (!surface.exists() || surface.data().get() == painter.target()) return;
  const Texture texture = painter.texture_of(*surface.data());
  primitive_on(kind, vertices, {0, 0, 1, 1, 0, texture});
}

}  // namespace draw

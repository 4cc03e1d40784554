#include "canvas.h"

#include <cstring>

namespace kit {

Canvas::Canvas(int width, int height, Color fill)
    : width_(width), height_(height), pixels_(std::size_t(width) * std::size_t(height), fill) {}

void Canvas::blend(int x, int y, Color color) {
  if (!inside(x, y) || color.a == 0) return;
  Color& below = pixels_[index(x, y)];
  if (color.a == 255 || below.a == 0) {
    below = color;
    return;
  }
  double over = color.a / 255.0, under = below.a / 255.0 * (1 - over), sum = over + under;
  auto part = [&](int top, int bottom) { return std::uint8_t((top * over + bottom * under) / sum + 0.5); };
  below = {part(color.r, below.r), part(color.g, below.g), part(color.b, below.b), std::uint8_t(sum * 255 + 0.5)};
}

void Canvas::add(int x, int y, Color color) {
  if (!inside(x, y) || color.a == 0) return;
  Color& below = pixels_[index(x, y)];
  if (below.a == 0) {
    below = color;
    return;
  }
  auto sum = [&](int base, int light) { return std::uint8_t(std::min(255, base + light * color.a / 255)); };
  below = {sum(below.r, color.r), sum(below.g, color.g), sum(below.b, color.b), std::max(below.a, color.a)};
}

void Canvas::fill(Color color) { std::fill(pixels_.begin(), pixels_.end(), color); }

void Canvas::rect(int x, int y, int width, int height, Color color) {
  for (int row = y; row < y + height; ++row)
    for (int column = x; column < x + width; ++column) blend(column, row, color);
}

void Canvas::frame(int x, int y, int width, int height, Color color) {
  rect(x, y, width, 1, color);
  rect(x, y + height - 1, width, 1, color);
  rect(x, y + 1, 1, height - 2, color);
  rect(x + width - 1, y + 1, 1, height - 2, color);
}

void Canvas::line(int x0, int y0, int x1, int y1, Color color) {
  int steps = std::max(std::abs(x1 - x0), std::abs(y1 - y0));
  for (int step = 0; step <= steps; ++step) {
    double share = steps == 0 ? 0 : double(step) / steps;
    blend(int(std::lround(x0 + (x1 - x0) * share)), int(std::lround(y0 + (y1 - y0) * share)), color);
  }
}

void Canvas::ellipse(double cx, double cy, double rx, double ry, Color color) {
  for (int y = int(std::floor(cy - ry)); y <= int(std::ceil(cy + ry)); ++y)
    for (int x = int(std::floor(cx - rx)); x <= int(std::ceil(cx + rx)); ++x) {
      double dx = (x + 0.5 - cx) / rx, dy = (y + 0.5 - cy) / ry;
      if (dx * dx + dy * dy <= 1) blend(x, y, color);
    }
}

void Canvas::polygon(std::span<const Point> corners, Color color) {
  for (int y = 0; y < height_; ++y) {
    double middle = y + 0.5;
    std::vector<double> crossings;
    for (std::size_t i = 0; i < corners.size(); ++i) {
      Point a = corners[i], b = corners[(i + 1) % corners.size()];
      if ((a.y <= middle) != (b.y <= middle)) crossings.push_back(a.x + (middle - a.y) / (b.y - a.y) * (b.x - a.x));
    }
    std::sort(crossings.begin(), crossings.end());
    for (std::size_t i = 0; i + 1 < crossings.size(); i += 2)
      for (int x = std::max(0, int(std::ceil(crossings[i] - 0.5))); x < width_ && x + 0.5 < crossings[i + 1]; ++x)
        blend(x, y, color);
  }
}

double light_on(double x, double y, double z) {
  constexpr double lx = -0.45, ly = -0.65, lz = 0.61;
  return std::clamp(0.29 + 0.62 * (x * lx + y * ly + z * lz), 0.0, 1.0);
}

void Canvas::ball(double cx, double cy, double rx, double ry, const Ramp& ramp) {
  for (int y = int(std::floor(cy - ry)); y <= int(std::ceil(cy + ry)); ++y)
    for (int x = int(std::floor(cx - rx)); x <= int(std::ceil(cx + rx)); ++x) {
      double dx = (x + 0.5 - cx) / rx, dy = (y + 0.5 - cy) / ry, flat = dx * dx + dy * dy;
      if (flat <= 1) blend(x, y, ramp.lit(light_on(dx, dy, std::sqrt(1 - flat))));
    }
}

void Canvas::limb(Point from, Point to, double from_radius, double to_radius, const Ramp& ramp) {
  double reach = std::max(from_radius, to_radius) + 1;
  double along_x = to.x - from.x, along_y = to.y - from.y, length = along_x * along_x + along_y * along_y;
  for (int y = int(std::min(from.y, to.y) - reach); y <= int(std::max(from.y, to.y) + reach); ++y)
    for (int x = int(std::min(from.x, to.x) - reach); x <= int(std::max(from.x, to.x) + reach); ++x) {
      double px = x + 0.5 - from.x, py = y + 0.5 - from.y;
      double share = length > 0 ? std::clamp((px * along_x + py * along_y) / length, 0.0, 1.0) : 0;
      double radius = from_radius + (to_radius - from_radius) * share;
      double dx = (px - along_x * share) / radius, dy = (py - along_y * share) / radius, flat = dx * dx + dy * dy;
      if (flat <= 1) blend(x, y, ramp.lit(light_on(dx, dy, std::sqrt(1 - flat))));
    }
}

void Canvas::box(int x, int y, int width, int height, int top, const Ramp& ramp) {
  rect(x, y, width, top, ramp[3]);
  rect(x, y, width, 1, ramp[4]);
  rect(x, y + top, width, height - top, ramp[2]);
  rect(x + width - 1, y + top, 1, height - top, ramp[1]);
  rect(x, y + height - 1, width, 1, ramp[1]);
}

void Canvas::outline(Color color) {
  Canvas before = *this;
  for (int y = 0; y < height_; ++y)
    for (int x = 0; x < width_; ++x) {
      if (before.at(x, y).a > 127) continue;
      if (before.at(x - 1, y).a > 127 || before.at(x + 1, y).a > 127 || before.at(x, y - 1).a > 127 ||
          before.at(x, y + 1).a > 127)
        put(x, y, color);
    }
}

void Canvas::rim(const std::function<Color(Color)>& change, int dx, int dy) {
  Canvas before = *this;
  for (int y = 0; y < height_; ++y)
    for (int x = 0; x < width_; ++x)
      if (!before.at(x, y).empty() && before.at(x + dx, y + dy).empty()) put(x, y, change(before.at(x, y)));
}

void Canvas::each(const std::function<Color(int, int, Color)>& change) {
  for (int y = 0; y < height_; ++y)
    for (int x = 0; x < width_; ++x) pixels_[index(x, y)] = change(x, y, pixels_[index(x, y)]);
}

void Canvas::draw(const Canvas& other, int x, int y) {
  for (int row = 0; row < other.height(); ++row)
    for (int column = 0; column < other.width(); ++column) blend(x + column, y + row, other.at(column, row));
}

Canvas Canvas::part(int x, int y, int width, int height) const {
  Canvas result(width, height);
  result.each([&](int column, int row, Color) { return at(x + column, y + row); });
  return result;
}

Canvas Canvas::mirrored() const {
  Canvas result(width_, height_);
  result.each([&](int x, int y, Color) { return at(width_ - 1 - x, y); });
  return result;
}

Canvas Canvas::tinted(Color light) const {
  Canvas result = *this;
  result.each([&](int, int, Color color) { return multiply(color, light); });
  return result;
}

Canvas Canvas::scaled(int times) const {
  Canvas result(width_ * times, height_ * times);
  result.each([&](int x, int y, Color) { return at(x / times, y / times); });
  return result;
}

Canvas Canvas::turned(double degrees, Point centre) const {
  double angle = degrees * 3.14159265358979 / 180, c = std::cos(angle), s = std::sin(angle);
  Canvas result(width_, height_);
  result.each([&](int x, int y, Color) {
    double dx = x + 0.5 - centre.x, dy = y + 0.5 - centre.y;
    return at(int(std::floor(centre.x + dx * c - dy * s)), int(std::floor(centre.y + dx * s + dy * c)));
  });
  return result;
}

void Canvas::paint(const std::function<void(cairo_t*)>& draw, bool smooth) {
  cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width_, height_);
  cairo_t* context = cairo_create(surface);
  if (!smooth) cairo_set_antialias(context, CAIRO_ANTIALIAS_NONE);
  draw(context);
  cairo_surface_flush(surface);
  const unsigned char* data = cairo_image_surface_get_data(surface);
  int stride = cairo_image_surface_get_stride(surface);
  for (int y = 0; y < height_; ++y)
    for (int x = 0; x < width_; ++x) {
      std::uint32_t pixel;
      std::memcpy(&pixel, data + y * stride + x * 4, 4);
      std::uint32_t alpha = pixel >> 24;
      if (alpha == 0) continue;
      // cairo keeps colours multiplied by alpha
      auto straight = [&](int shift) {
        return std::uint8_t(std::min(255u, (((pixel >> shift) & 255) * 255 + alpha / 2) / alpha));
      };
      blend(x, y, {straight(16), straight(8), straight(0), std::uint8_t(alpha)});
    }
  cairo_destroy(context);
  cairo_surface_destroy(surface);
}

void glow(Canvas& canvas, double cx, double cy, double radius, Color color, double power) {
  for (int y = int(cy - radius); y <= int(cy + radius); ++y)
    for (int x = int(cx - radius); x <= int(cx + radius); ++x) {
      double away = std::hypot(x + 0.5 - cx, y + 0.5 - cy) / radius;
      if (away < 1) canvas.add(x, y, with_alpha(color, color.a / 255.0 * std::pow(1 - away, power)));
    }
}

}  // namespace kit

#include "sculpture.h"

namespace kit {

namespace {

void turn(double& a, double& b, double degrees) {
  double angle = degrees * 3.14159265358979 / 180, c = std::cos(angle), s = std::sin(angle), old = a;
  a = old * c - b * s;
  b = old * s + b * c;
}

}  // namespace

Vec turned_x(Vec v, double degrees) { return turn(v.z, v.y, degrees), v; }
Vec turned_y(Vec v, double degrees) { return turn(v.z, v.x, degrees), v; }
Vec turned_z(Vec v, double degrees) { return turn(v.x, v.y, degrees), v; }

double Look::light(int x, int y) const {
  const Vec& normal = at(x, y).normal;
  return light_on(normal.x, normal.y, normal.z);
}

bool Look::contour(int x, int y, double gap) const {
  double here = at(x, y).depth;
  return at(x - 1, y).depth - here > gap || at(x + 1, y).depth - here > gap || at(x, y - 1).depth - here > gap ||
         at(x, y + 1).depth - here > gap;
}

void Sculpture::limb(Vec from, Vec to, double from_radius, double to_radius, int part) {
  Vec way = to - from;
  int steps = std::max(1, int(std::sqrt(way.x * way.x + way.y * way.y + way.z * way.z) * 2));
  for (int step = 0; step <= steps; ++step) {
    double share = double(step) / steps;
    ball(mix(from, to, share), from_radius + (to_radius - from_radius) * share, part);
  }
}

void Sculpture::sheet(Vec a, Vec b, Vec c, double thickness, int part) {
  Vec way = b - a;
  int steps = std::max(1, int(std::sqrt(way.x * way.x + way.y * way.y + way.z * way.z) * 1.5));
  for (int step = 0; step <= steps; ++step) limb(mix(a, b, double(step) / steps), c, thickness, thickness, part);
}

double Sculpture::lowest() const {
  double low = std::numeric_limits<double>::infinity();
  for (const Ball& ball : balls_) low = std::min(low, ball.centre.y - ball.radius);
  return low;
}

std::pair<double, double> Sculpture::rows(const View& view) const {
  std::pair rows{std::numeric_limits<double>::infinity(), -std::numeric_limits<double>::infinity()};
  for (const Ball& ball : balls_) {
    const double middle = project(ball.centre, view).y, radius = ball.radius * view.scale;
    rows = {std::min(rows.first, middle - radius), std::max(rows.second, middle + radius)};
  }
  return rows;
}

Sculpture Sculpture::only(std::initializer_list<int> parts) const {
  Sculpture result;
  for (const Ball& ball : balls_)
    if (std::find(parts.begin(), parts.end(), ball.part) != parts.end()) result.balls_.push_back(ball);
  return result;
}

Vec project(Vec point, const View& view) {
  Vec seen = turned_y(point, view.yaw);
  double tilt = view.tilt * 3.14159265358979 / 180;
  return {view.x + seen.x * view.scale,
          view.ground - (seen.y * view.rise * std::cos(tilt) - seen.z * std::sin(tilt)) * view.scale,
          (seen.z * std::cos(tilt) + seen.y * std::sin(tilt)) * view.scale};
}

Look Sculpture::look(const View& view, int width, int height) const {
  Look result{width, height, std::vector<Look::Pixel>(std::size_t(width) * std::size_t(height))};
  for (const Ball& ball : balls_) {
    Vec centre = project(ball.centre, view);
    double radius = ball.radius * view.scale;
    for (int y = std::max(0, int(centre.y - radius - 1)); y < std::min(height, int(centre.y + radius + 2)); ++y)
      for (int x = std::max(0, int(centre.x - radius - 1)); x < std::min(width, int(centre.x + radius + 2)); ++x) {
        double dx = (x + 0.5 - centre.x) / radius, dy = (y + 0.5 - centre.y) / radius, flat = dx * dx + dy * dy;
        if (flat > 1) continue;
        double dz = std::sqrt(1 - flat);
        Look::Pixel& pixel = result.pixels[std::size_t(y * width + x)];
        if (centre.z + dz * radius > pixel.depth) pixel = {ball.part, centre.z + dz * radius, {dx, dy, dz}};
      }
  }
  return result;
}

Canvas paint(const Look& look, const std::map<int, Ramp>& ramps) {
  Canvas canvas(look.width, look.height);
  canvas.each([&](int x, int y, Color) {
    const Look::Pixel& pixel = look.at(x, y);
    if (pixel.part < 0) return clear;
    const Ramp& ramp = ramps.at(pixel.part);
    return look.contour(x, y) ? ramp[0] : ramp.lit(look.light(x, y));
  });
  return canvas;
}

}  // namespace kit

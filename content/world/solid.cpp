#include "solid.h"

#include "kit/dice.h"

#include <array>
#include <cmath>
#include <new>
#include <stdexcept>

namespace world {

using kit::Canvas;
using kit::Color;

Solid::Solid()
    : cubes_(static_cast<Cube*>(std::calloc(std::size_t(right - left) * (front - back) * top, sizeof(Cube)))) {
  if (!cubes_) throw std::bad_alloc();
}

std::uint8_t Solid::keep(const Stuff& stuff) {
  for (std::size_t i = 1; i < stuffs_.size(); ++i) {
    const Stuff& known = stuffs_[i];
    if (known.ramp.tones == stuff.ramp.tones && known.glows == stuff.glows && known.tone == stuff.tone)
      return std::uint8_t(i);
  }
  if (stuffs_.size() == 256) throw std::runtime_error("a solid can be made of 255 kinds of stuff at most");
  stuffs_.push_back(stuff);
  return std::uint8_t(stuffs_.size() - 1);
}

void Solid::each(Spot low, Spot high, const std::function<void(int, int, int)>& act) {
  for (int z = std::max(0, int(std::floor(low.z))); z <= std::min(top - 1, int(std::ceil(high.z))); ++z)
    for (int y = std::max(back, int(std::floor(low.y))); y <= std::min(front - 1, int(std::ceil(high.y))); ++y)
      for (int x = std::max(left, int(std::floor(low.x))); x <= std::min(right - 1, int(std::ceil(high.x))); ++x)
        act(x, y, z);
}

void Solid::set(int x, int y, int z, std::uint8_t stuff, const Stuff& of, bool round) {
  int worn = 0;
  if (of.rough > 0) {
    std::uint64_t place = (std::uint64_t(x + 512) * 1024 + std::uint64_t(y + 512)) * 1024 + std::uint64_t(z);
    worn = kit::Dice(place * 0x9e3779b97f4a7c15ull).chance(of.rough) ? -1 : 0;
  }
  cubes_[index(x, y, z)] = {stuff, std::int8_t(of.shade + worn), round};
  low_x_ = std::min(low_x_, x), high_x_ = std::max(high_x_, x);
  low_y_ = std::min(low_y_, y), high_y_ = std::max(high_y_, y);
  high_z_ = std::max(high_z_, z);
}

void Solid::shape(Spot low, Spot high, const std::function<bool(double, double, double)>& within, const Stuff& stuff,
                  bool round) {
  std::uint8_t kept = keep(stuff);
  each(low, high, [&](int x, int y, int z) {
    if (within(x + 0.5, y + 0.5, z + 0.5)) set(x, y, z, kept, stuff, round);
  });
}

void Solid::box(double x, double y, double z, double wide, double deep, double high, const Stuff& stuff) {
  shape(
      {x, y, z}, {x + wide, y + deep, z + high},
      [=](double px, double py, double pz) {
        return px > x && px < x + wide && py > y && py < y + deep && pz > z && pz < z + high;
      },
      stuff, false);
}

void Solid::drum(double x, double y, double z, double radius, double high, const Stuff& stuff, double top_radius) {
  // Seen half from the front, a round thing is less deep than wide, or it would look like a pill. Its front stays in
  // place.
  constexpr double flat = 0.6;
  double upper = top_radius < 0 ? radius : top_radius, widest = std::max(radius, upper);
  shape(
      {x - widest, y - widest, z}, {x + widest, y + widest, z + high},
      [=](double px, double py, double pz) {
        if (pz < z || pz > z + high) return false;
        double here = radius + (upper - radius) * (pz - z) / high;
        const double deep = (py - y - (1 - flat) * here) / flat;
        return (px - x) * (px - x) + deep * deep <= here * here;
      },
      stuff, true);
}

void Solid::ball(double x, double y, double z, double rx, double ry, double rz, const Stuff& stuff) {
  shape(
      {x - rx, y - ry, z - rz}, {x + rx, y + ry, z + rz},
      [=](double px, double py, double pz) {
        double dx = (px - x) / rx, dy = (py - y) / ry, dz = (pz - z) / rz;
        return dx * dx + dy * dy + dz * dz <= 1;
      },
      stuff, true);
}

void Solid::rod(Spot from, Spot to, double radius, const Stuff& stuff, double end_radius) {
  double last = end_radius < 0 ? radius : end_radius, reach = std::max(radius, last) + 1;
  double ax = to.x - from.x, ay = to.y - from.y, az = to.z - from.z, length = ax * ax + ay * ay + az * az;
  shape(
      {std::min(from.x, to.x) - reach, std::min(from.y, to.y) - reach, std::min(from.z, to.z) - reach},
      {std::max(from.x, to.x) + reach, std::max(from.y, to.y) + reach, std::max(from.z, to.z) + reach},
      [=](double px, double py, double pz) {
        double dx = px - from.x, dy = py - from.y, dz = pz - from.z;
        double share = length > 0 ? std::clamp((dx * ax + dy * ay + dz * az) / length, 0.0, 1.0) : 0;
        dx -= ax * share, dy -= ay * share, dz -= az * share;
        double here = radius + (last - radius) * share;
        return dx * dx + dy * dy + dz * dz <= here * here;
      },
      stuff, true);
}

void Solid::paint(Spot low, Spot high, const std::function<bool(double, double, double)>& within, const Stuff& stuff) {
  std::uint8_t kept = keep(stuff);
  each(low, high, [&](int x, int y, int z) {
    if (filled(x, y, z) && within(x + 0.5, y + 0.5, z + 0.5)) set(x, y, z, kept, stuff, at(x, y, z).round);
  });
}

void Solid::paint(double x, double y, double z, double wide, double deep, double high, const Stuff& stuff) {
  paint(
      {x, y, z}, {x + wide, y + deep, z + high},
      [=](double px, double py, double pz) {
        return px > x && px < x + wide && py > y && py < y + deep && pz > z && pz < z + high;
      },
      stuff);
}

void Solid::cut(Spot low, Spot high, const std::function<bool(double, double, double)>& within) {
  each(low, high, [&](int x, int y, int z) {
    if (within(x + 0.5, y + 0.5, z + 0.5)) cubes_[index(x, y, z)] = {};
  });
}

void Solid::cut(double x, double y, double z, double wide, double deep, double high) {
  cut({x, y, z}, {x + wide, y + deep, z + high}, [=](double px, double py, double pz) {
    return px > x && px < x + wide && py > y && py < y + deep && pz > z && pz < z + high;
  });
}

void Solid::add(const Solid& part, double x, double y, double z, double degrees) {
  std::array<std::uint8_t, 256> known{};
  for (std::size_t i = 1; i < part.stuffs_.size(); ++i) known[i] = keep(part.stuffs_[i]);
  double angle = degrees * 3.14159265358979 / 180, c = std::cos(angle), s = std::sin(angle);
  double reach = std::hypot(std::max(std::abs(part.low_x_), std::abs(part.high_x_ + 1)),
                            std::max(std::abs(part.low_y_), std::abs(part.high_y_ + 1)));
  each({x - reach, y - reach, z}, {x + reach, y + reach, z + part.high_z_}, [&](int px, int py, int pz) {
    double dx = px + 0.5 - x, dy = py + 0.5 - y;
    const Cube& cube =
        part.at(int(std::floor(dx * c - dy * s)), int(std::floor(dx * s + dy * c)), int(std::floor(pz - z + 0.5)));
    if (cube.stuff == 0) return;
    set(px, py, pz, known[cube.stuff], {}, cube.round);
    cubes_[index(px, py, pz)].shade = cube.shade;
  });
}

// Light on a cube's seen face. The way the surface faces is read from the air around the cube, so
// edges catch the light and round things are round.
double Solid::light_at(int x, int y, int z, bool from_top, bool round) const {
  int reach = round ? 2 : 1;
  double nx = 0, ny = 0, nz = 0;
  for (int dz = from_top ? 0 : -reach; dz <= reach; ++dz)
    for (int dy = from_top ? -reach : 0; dy <= reach; ++dy)
      for (int dx = -reach; dx <= reach; ++dx)
        if (!filled(x + dx, y + dy, z + dz)) nx += dx, ny += dy, nz += dz;
  double length = std::sqrt(nx * nx + ny * ny + nz * nz);
  if (length < 0.001) return from_top ? 0.7 : 0.5;
  return 0.32 + 0.47 * (nx * -0.46 + ny * 0.36 + nz * 0.81) / length;
}

bool Solid::in_shadow(int x, int y, int z, bool from_top) const {
  double px = x + 0.5, py = y + (from_top ? 0.5 : 1.5), pz = z + (from_top ? 1.5 : 0.5);
  for (int step = 0; step < 28; ++step) {
    px -= 0.5, py += 0.12, pz += 0.85;
    if (pz >= high_z_ + 1) return false;
    if (filled(int(std::floor(px)), int(std::floor(py)), int(std::floor(pz)))) return true;
  }
  return false;
}

// The first cube that the eye meets on its way down and back through a pixel.
Solid::Sight Solid::look(int x, int row) const {
  Sight sight;
  auto meet = [&](int y, int z, bool from_top) {
    const Cube& cube = at(x, y, z);
    if (cube.stuff == 0) return false;
    sight.stuff = &stuffs_[cube.stuff];
    sight.shade = cube.shade;
    sight.nearness = y + z;
    if (!sight.stuff->glows) {
      sight.light = light_at(x, y, z, from_top, cube.round);
      sight.dark = in_shadow(x, y, z, from_top);
    }
    return true;
  };
  for (int y = std::min(high_y_, row + high_z_ + 1); y >= low_y_ && y - row >= 0; --y)
    if (meet(y, y - row, false) || meet(y, y - row - 1, true)) return sight;
  return sight;
}

Canvas Solid::picture(int width, int height, int origin_x, int origin_y, bool outlined) const {
  std::vector<Sight> sights(std::size_t(width) * std::size_t(height));
  auto sight = [&](int x, int y) -> const Sight& {
    static const Sight nothing;
    return x < 0 || y < 0 || x >= width || y >= height ? nothing
                                                       : sights[std::size_t(y) * std::size_t(width) + std::size_t(x)];
  };
  int first_row = std::max(0, origin_y + low_y_ - high_z_ - 1), last_row = std::min(height - 1, origin_y + high_y_);
  int first_column = std::max(0, origin_x + low_x_), last_column = std::min(width - 1, origin_x + high_x_);
  for (int y = first_row; y <= last_row; ++y)
    for (int x = first_column; x <= last_column; ++x)
      sights[std::size_t(y) * std::size_t(width) + std::size_t(x)] = look(x - origin_x, y - origin_y);

  Canvas body(width, height), shine(width, height);
  for (int y = first_row; y <= last_row; ++y)
    for (int x = first_column; x <= last_column; ++x) {
      const Sight& here = sight(x, y);
      if (!here.stuff) continue;
      if (here.stuff->glows) {
        shine.put(x, y, here.stuff->ramp[here.stuff->tone + here.shade]);
        continue;
      }
      int tone = int(std::clamp(here.light, 0.0, 0.999) * 5) + here.shade;
      // Where something nearer rises beside it, a surface is a tone darker: parts stand out from one another.
      bool behind = false;
      for (auto [dx, dy] : {std::pair{-1, 0}, {1, 0}, {0, 1}}) {
        const Sight& beside = sight(x + dx, y + dy);
        behind = behind || (beside.stuff && !beside.stuff->glows && beside.nearness > here.nearness + 4);
      }
      body.put(x, y, here.stuff->ramp[std::max(0, tone - (here.dark || behind ? 1 : 0))]);
    }
  if (outlined) body.outline(kit::palette::ink);
  body.draw(shine, 0, 0);
  return body;
}

Canvas Solid::picture() const { return picture(picture_width, picture_height, picture_x, picture_y); }

std::vector<Canvas> Solid::slices(int count, int width) const {
  std::vector<Canvas> result;
  for (int z = 0; z < count; ++z) {
    Canvas& slice = result.emplace_back(width, width);
    for (int y = 0; y < width; ++y)
      for (int x = 0; x < width; ++x) {
        int px = x - width / 2, py = y - width / 2;
        const Cube& cube = at(px, py, z);
        if (cube.stuff == 0) continue;
        const Stuff& stuff = stuffs_[cube.stuff];
        bool lid = !filled(px, py, z + 1);
        int tone = stuff.glows ? stuff.tone : (lid ? 3 : 2);
        slice.put(x, y, stuff.ramp[tone + cube.shade]);
      }
  }
  return result;
}

}  // namespace world

#include "parts.h"

#include <cmath>

namespace world {

void burn(Solid& solid, Spot at, double size, int frame, const kit::Ramp& ramp) {
  double phase = frame * 1.0472, sway = std::sin(phase) * size * 0.22, stretch = 1 + 0.18 * std::cos(phase * 2);
  for (int layer = 0; layer < 3; ++layer) {
    double share = 1 - layer * 0.3;
    solid.shape(
        {at.x - size * 2, at.y - 1, at.z - size}, {at.x + size * 2, at.y + layer + 1, at.z + size * 3},
        [&](double x, double y, double z) {
          if (y < at.y - 1 + layer || y > at.y + layer) return false;
          double up = (z - at.z + size * 0.7 * share) / (size * 2.4 * stretch * share);  // 0 at the foot, 1 at the tip
          if (up < 0 || up > 1) return false;
          double half =
              size * share * std::sqrt(up < 0.35 ? up / 0.35 : 1) * std::pow(up < 0.35 ? 1 : (1 - up) / 0.65, 0.8);
          return std::abs(x - at.x - sway * up * 2) < std::max(0.5, half);
        },
        Stuff::glow(ramp, 2 + layer), false);
  }
}

void puddle(Solid& solid, double x, double y, double radius, const Stuff& stuff) {
  solid.shape(
      {x - radius, y - radius, 0}, {x + radius, y + radius, 0},
      [=](double px, double py, double) {
        double ragged = radius * (0.92 + 0.12 * std::sin(std::atan2(py - y, px - x) * 5));
        return std::hypot(px - x, (py - y) / 0.55) < ragged;
      },
      stuff, false);
}

void cabinet(Solid& s, const Cabinet& c, double open) {
  double left = -c.wide / 2, back = -c.deep;
  s.box(left, back, 2, c.wide, c.deep, c.high - 4, c.body);
  s.box(left - 1, back - 1, c.high - 2, c.wide + 2, c.deep + 2, 2, c.body);
  for (double x : {left, c.wide / 2 - 2})
    for (double y : {back, -2.0}) s.box(x, y, 0, 2, 2, 2, Stuff(c.body, -1));
  double room = c.high - 6,
         drawer_high = c.drawers ? (c.doors ? std::min(6.0, room / (c.drawers + 1)) : room / c.drawers) : 0;
  for (int drawer = 0; drawer < c.drawers; ++drawer) {
    double z = c.high - 3 - (drawer + 1) * drawer_high,
           out = drawer == 0 && !c.doors ? open * std::min(7.0, c.deep - 2) : 0;
    s.paint(left, -1, z, c.wide, 1, 1, Stuff(c.body, -2));
    if (out > 0.5) {
      s.box(left + 2, -1, z + 1, c.wide - 4, 1, drawer_high - 2, kit::palette::cloth);
      s.box(left + 1, 0, z + 1, c.wide - 2, out, drawer_high - 1, c.body);
      s.cut(left + 2, 0, z + 2, c.wide - 4, out - 1, drawer_high);
    }
    s.box(-2, out, z + drawer_high / 2, 4, 1, 1, c.fitting);
  }
  if (c.doors == 0) return;
  double door_high = room - c.drawers * drawer_high, leaf = c.wide / c.doors;
  for (int door = 0; door < c.doors; ++door) {
    double x = left + door * leaf;
    bool hinge_left = c.doors == 1 || door < (c.doors + 1) / 2;
    if (open < 0.1) {
      s.paint(x, -1, 3, 1, 1, door_high, Stuff(c.body, -2));
      s.paint(x + 2, -1, 5, leaf - 4, 1, door_high - 4, Stuff(c.body, -1));
      s.paint(x + 3, -1, 5, leaf - 5, 1, door_high - 5, Stuff(c.body));
      s.box(hinge_left ? x + leaf - 3 : x + 1, 0, 3 + door_high / 2, 1, 1, 2, c.fitting);
    } else {
      s.cut(x + 1, -c.deep + 2, 4, leaf - 2, c.deep, door_high - 2);
      s.box(x + 1, -c.deep + 1, 4, leaf - 2, 1, door_high - 2, Stuff(c.body, -2));
      s.box(x + 1, -c.deep + 2, 3 + door_high / 2, leaf - 2, c.deep - 3, 1, Stuff(c.body, -1));
      Solid panel;
      panel.box(0, 0, 3, leaf - 1, 1, door_high, c.body);
      s.add(panel, hinge_left ? x : x + leaf, 0, 0, hinge_left ? -open * 100 : 180 + open * 100);
    }
  }
}

void make_cabinet(Workshop& workshop, const std::string& name, int frames, const Cabinet& c,
                  const std::function<void(Solid&)>& more) {
  workshop.build("spr_" + name, frames, [&](Solid& s, int frame) {
    cabinet(s, c, frames == 1 ? 0 : std::sin(3.14159 * frame / frames));
    if (more) more(s);
  });
}

void write(kit::Canvas& canvas, int x, int y, std::string_view text, kit::Color color) {
  // Five rows of three bits for each sign
  static constexpr std::string_view signs = "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789!?+-=><*/.";
  static constexpr std::uint16_t shapes[] = {
      0b010101111101101, 0b110101110101110, 0b011100100100011, 0b110101101101110, 0b111100110100111, 0b111100110100100,
      0b011100101101011, 0b101101111101101, 0b111010010010111, 0b001001001101010, 0b101101110101101, 0b100100100100111,
      0b101111111101101, 0b110101101101101, 0b010101101101010, 0b110101110100100, 0b010101101111011, 0b110101110101101,
      0b011100010001110, 0b111010010010010, 0b101101101101111, 0b101101101101010, 0b101101111111101, 0b101101010101101,
      0b101101010010010, 0b111001010100111, 0b010101101101010, 0b010110010010111, 0b110001010100111, 0b110001010001110,
      0b101101111001001, 0b111100110001110, 0b011100110101010, 0b111001010010010, 0b010101010101010, 0b010101011001110,
      0b010010010000010, 0b110001010000010, 0b000010111010000, 0b000000111000000, 0b000111000111000, 0b100010001010100,
      0b001010100010001, 0b000101010101000, 0b001001010100100, 0b000000000000010};
  for (char letter : text) {
    if (auto sign = signs.find(letter); sign != signs.npos)
      for (int bit = 0; bit < 15; ++bit)
        if (shapes[sign] >> (14 - bit) & 1) canvas.put(x + bit % 3, y + bit / 3, color);
    x += 4;
  }
}

}  // namespace world

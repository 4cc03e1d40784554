// Lights of the lightmap and glares: white with soft alpha, the game gives them colour and size.
#include "kit/dice.h"
#include "workshop.h"

namespace world {

using namespace kit;

namespace {

void make_light(Workshop& workshop, const std::string& sprite, int frames, int width, int height, int origin_x,
                int origin_y, const std::function<double(double x, double y, int frame)>& field,
                Color color = palette::white) {
  workshop.draw(sprite, frames, width, height, origin_x, origin_y, [&](Canvas& canvas, int frame) {
    canvas.each([&](int x, int y, Color) {
      double strength = std::clamp(field(x + 0.5 - origin_x, y + 0.5 - origin_y, frame), 0.0, 1.0);
      return strength < 1.0 / 255 ? clear : with_alpha(color, strength);
    });
  });
}

double round_light(double far, double radius, double power) {
  return far >= radius ? 0 : std::pow(1 - far / radius, power);
}

double smooth(double from, double to, double value) {
  double share = std::clamp((value - from) / (to - from), 0.0, 1.0);
  return share * share * (3 - 2 * share);
}

// What a lamp throws on the floor: bright below it, then ever softer, and no edge anywhere.
double pool(double far, double radius) {
  double near = std::max(0.0, 1 - far / radius);
  return 0.6 * std::pow(near, 1.5) + 0.4 * smooth(0, 1, near);
}

// A cone to the right: full near the middle line, soft at its sides and its far end.
double cone(double x, double y, double reach, double half_angle) {
  double far = std::hypot(x, y), aside = std::abs(std::atan2(y, x)) / half_angle;
  if (x <= 0 || aside >= 1 || far >= reach) return 0;
  double side = smooth(1, 0.3, aside);
  double along = smooth(-6, 26, far) * std::pow(1 - far / reach, 0.6);
  double core = 0.8 + 0.2 * smooth(0.5, 0, aside);
  return side * along * core;
}

}  // namespace

void make_glows(Workshop& workshop) {
  for (auto [sprite, size] : {std::pair("spr_light", 256), std::pair("spr_light_point", 512)})
    make_light(workshop, sprite, 1, size, size, size / 2, size / 2,
               [size](double x, double y, int) { return pool(std::hypot(x, y), size / 2.0); });
  auto light = [&](const std::string& sprite, int size, double power) {
    make_light(workshop, sprite, 1, size, size, size / 2, size / 2,
               [=](double x, double y, int) { return round_light(std::hypot(x, y), size / 2.0, power); });
  };
  make_light(workshop, "spr_light_flashlight", 2, 512, 512, 256, 256, [](double x, double y, int frame) {
    double near = 0.35 * round_light(std::hypot(x, y), 60, 1.6);  // some light falls back on the one who holds it
    return near + (frame == 0 ? cone(x, y, 250, 0.36) : cone(x, y, 255, 0.54));
  });
  make_light(workshop, "spr_light_lantern", 1, 280, 192, 6, 96,
             [](double x, double y, int) { return cone(x + 4, y, 272, 0.42); });
  make_light(workshop, "spr_lightRotating", 1, 384, 384, 192, 192, [](double x, double y, int) {
    return 0.8 * (cone(x, y, 190, 0.5) + cone(-x, y, 190, 0.5)) + 0.5 * round_light(std::hypot(x, y), 40, 1.5);
  });
  make_light(workshop, "spr_spotlight01", 1, 128, 128, 64, 64, [](double x, double y, int) {
    double far = std::hypot(x, y) / 62;
    return far >= 1 ? 0 : far < 0.75 ? 0.85 : 0.85 * (1 - far) / 0.25;
  });

  make_light(workshop, "spr_glow_lights", 1, 256, 256, 128, 128, [](double x, double y, int) {
    double far = std::hypot(x, y), ring = std::max(0.0, 1 - std::abs(far - 92) / 14) * 0.16;
    return round_light(far, 126, 2.2) + ring;
  });
  make_light(
      workshop, "spr_glow_items", 1, 192, 192, 96, 96, [](double x, double y, int) {  // stretched along its angle
        return round_light(std::hypot(x * 0.8, y * 1.25), 76, 2) + 0.3 * round_light(std::hypot(x - 46, y), 16, 1);
      });
  light("spr_glow_projectiles", 192, 2.4);
  make_light(workshop, "spr_glow_fire", 1, 256, 256, 128, 128, [](double x, double y, int) {
    double far = std::hypot(x, y), ray = 1 + 0.16 * std::sin(std::atan2(y, x) * 6 + 0.4) * std::min(1.0, far / 60);
    return round_light(far, 126, 1.9) * ray;
  });
  make_light(workshop, "spr_glow_nuke", 1, 96, 192, 0, 96,
             [](double x, double y, int) { return 0.9 * round_light(std::hypot(x, y), 94, 1.3); });
  auto streak = [](double x, double y, int) {
    double across = std::abs(y) / 3.2, along = std::abs(x) / 62;
    return along >= 1 || across >= 1 ? 0.0 : (1 - across) * std::pow(1 - along, 1.6);
  };
  make_light(workshop, "spr_bleak", 1, 128, 8, 64, 4, streak);
  make_light(workshop, "spr_bleak_black", 1, 128, 8, 64, 4, streak, rgb(0x000000));
  make_light(workshop, "spr_lens_flare", 1, 160, 32, 80, 16, [](double x, double y, int) {
    double across = std::abs(y) / (1.5 + 9 * std::pow(std::max(0.0, 1 - std::abs(x) / 78), 3)),
           along = std::abs(x) / 78;
    return along >= 1 || across >= 1 ? 0.0 : (1 - across) * (1 - along);
  });

  // A church window on the floor before it: a pointed arch of coloured panes, thrown long and soft by the night.
  workshop.draw("spr_light_stainedglass", 1, 128, 160, 64, 16, [](Canvas& canvas, int) {
    const Color panes[] = {rgb(0xe0503c), rgb(0x4a86e8), rgb(0xf0bc4c), rgb(0xa45ee0), rgb(0x48b48c)};
    canvas.each([&](int x, int y, Color) {
      const double down = y / 160.0, half = 26 + 26 * down, across = (x + 0.5 - 64 - 8 * down) / half;
      const double side = smooth(1, 0.8, std::abs(across)), tip = smooth(1, 0.7, down + 0.35 * across * across);
      const double strength = side * tip * smooth(0, 0.1, down);
      if (strength < 1.0 / 255) return clear;
      const double column = (across + 1) * 2, row = std::pow(down, 0.8) * 5;
      const double leading = std::min(std::abs(column - std::round(column)), std::abs(row - std::round(row)) * 0.8);
      const Color pane = panes[(int(column) * 2 + int(row) * 3) % 5];
      return with_alpha(pane, strength * (0.35 + 0.65 * smooth(0.02, 0.12, leading)));
    });
  });

  // The lit christmas tree: a set of bulbs for each phase. The tree stands on the origin, its star 75 above.
  for (bool glare : {false, true})
    workshop.draw(glare ? "spr_lightTreeB" : "spr_lightTree", 5, 96, 112, 48, 100, [&](Canvas& canvas, int phase) {
      const Color lights[] = {rgb(0xb3ed49), rgb(0xf44d34), rgb(0x3ba2d8), rgb(0xf3c236), rgb(0xf09ae9)};
      for (int bulb = 0; bulb < 40; ++bulb) {
        double up = (bulb + 0.5) / 40, half = 34 * (1 - up) + 2, x = 48 + half * std::sin(bulb * 2.4), y = 94 - up * 68;
        bool lit = bulb % 5 == phase;
        glow(canvas, x, y, glare ? (lit ? 5 : 2) : (lit ? 12 : 5),
             glare ? palette::white : with_alpha(lights[bulb % 5], lit ? 0.9 : 0.4), 1.5);
      }
      glow(canvas, 51, 25, glare ? 8 : 20, glare ? palette::white : rgb(0xffeeb0), 1.5);
    });

  // Fog tiles without a seam over 320 by 240
  workshop.draw("spr_fog", 1, 320, 240, 0, 0, [](Canvas& canvas, int) {
    canvas.each([](int x, int y, Color) {
      double thick = 0;
      for (auto [size, share, seed] : {std::tuple{80, 0.55, 3}, {40, 0.3, 5}, {20, 0.15, 7}}) {
        // the periods of the noise differ across and down, so wrap each by hand
        int across = 320 / size, down = 240 / size;
        double px = double(x) / size, py = double(y) / size;
        auto sample = [&](double sx, double sy) { return noise(sx, sy, std::uint64_t(seed)); };
        double fx = px / across, fy = py / down;
        thick += share * (sample(px, py) * (1 - fx) * (1 - fy) + sample(px - across, py) * fx * (1 - fy) +
                          sample(px, py - down) * (1 - fx) * fy + sample(px - across, py - down) * fx * fy);
      }
      return with_alpha(palette::white, std::clamp((thick - 0.28) * 1.9, 0.0, 1.0));
    });
  });
}

}  // namespace world

#include "scenery.h"

#include "faces.h"
#include "kit/dice.h"

using namespace kit;

void sky(Canvas& canvas, const Ramp& ramp, double top, double bottom, std::uint64_t seed) {
  canvas.each([&](int x, int y, Color) {
    double height = double(y) / canvas.height(),
           cloud = noise(x / 48.0, y / 12.0, seed) * 0.6 + noise(x / 17.0, y / 6.0, seed + 1) * 0.4;
    return dithered(ramp, top + (bottom - top) * height + (cloud - 0.5) * 0.18, x, y);
  });
}

void moon(Canvas& canvas, double cx, double cy, double radius, const Ramp& ramp) {
  for (int y = int(cy - radius * 2.6); y <= int(cy + radius * 2.6); ++y)
    for (int x = int(cx - radius * 2.6); x <= int(cx + radius * 2.6); ++x) {
      double away = std::hypot(x + 0.5 - cx, y + 0.5 - cy) / radius;
      if (away <= 1)
        canvas.blend(x, y, dithered(ramp, 0.95 - 0.25 * noise(x / radius * 3, y / radius * 3, 5) - 0.12 * away, x, y));
      else if (away < 2.6 && dithered(palette::stone, (2.6 - away) / 4, x, y) != palette::stone[0])
        canvas.blend(x, y, with_alpha(ramp[3], 0.16));
    }
}

void hills(Canvas& canvas, double height, double roughness, Color color, std::uint64_t seed) {
  for (int x = 0; x < canvas.width(); ++x) {
    double top =
        canvas.height() * (1 - height) - roughness * (noise(x / 40.0, 0, seed) + 0.35 * noise(x / 9.0, 5, seed) - 0.6);
    for (int y = int(top); y < canvas.height(); ++y) canvas.blend(x, y, color);
  }
}

namespace {

void branch(Canvas& canvas, Dice& dice, Point from, double angle, double length, double thick, Color color) {
  if (length < 2.5) return;
  Point to{from.x + std::sin(angle) * length, from.y - std::cos(angle) * length};
  canvas.limb(from, to, std::max(0.6, thick), std::max(0.5, thick * 0.7), Ramp{{color, color, color, color, color}});
  int forks = length > 7 ? 3 : 2;
  for (int fork = 0; fork < forks; ++fork)
    branch(canvas, dice, to, angle + dice.between(-0.85, 0.85), length * dice.between(0.5, 0.78), thick * 0.62, color);
}

}  // namespace

void dead_tree(Canvas& canvas, Point foot, double height, Color color, std::uint64_t seed) {
  Dice dice(seed);
  branch(canvas, dice, foot, dice.between(-0.12, 0.12), height * 0.36, height * 0.045, color);
}

void fir(Canvas& canvas, Point foot, double height, const Ramp& ramp, bool snow) {
  canvas.rect(int(foot.x) - 1, int(foot.y - height * 0.15), 3, int(height * 0.15), palette::wood[1]);
  for (int tier = 0; tier < 4; ++tier) {
    double bottom = foot.y - height * (0.1 + 0.2 * tier), half = height * (0.32 - 0.065 * tier),
           top = bottom - height * 0.33;
    canvas.polygon({{foot.x - half, bottom}, {foot.x, top}, {foot.x + half, bottom}}, ramp[1]);
    canvas.polygon({{foot.x - half, bottom}, {foot.x, top}, {foot.x - half * 0.1, bottom}}, ramp[2]);
    if (snow)
      canvas.polygon(
          {{foot.x - half * 0.55, bottom - height * 0.13}, {foot.x, top}, {foot.x + half * 0.3, bottom - height * 0.2}},
          palette::snow[3]);
  }
}

void mansion(Canvas& canvas, double x, double y, double scale, Color color, int lit) {
  auto block = [&](double left, double top, double width, double height) {
    canvas.polygon({{x + left * scale, y - top * scale},
                    {x + (left + width) * scale, y - top * scale},
                    {x + (left + width) * scale, y - (top - height) * scale},
                    {x + left * scale, y - (top - height) * scale}},
                   color);
  };
  auto roof = [&](double left, double bottom, double width, double height) {
    canvas.polygon({{x + (left - 1.5) * scale, y - bottom * scale},
                    {x + (left + width / 2) * scale, y - (bottom + height) * scale},
                    {x + (left + width + 1.5) * scale, y - bottom * scale}},
                   color);
  };
  block(-34, 24, 68, 24), roof(-34, 24, 30, 12), roof(4, 24, 30, 12);
  block(-8, 34, 16, 34), roof(-8, 34, 16, 18);
  block(24, 40, 10, 40), roof(24, 40, 10, 20);
  block(-26, 42, 4, 12), block(14, 40, 3, 12);
  const double windows[][2] = {{27, 34}, {-3, 28}, {2, 28},  {-28, 18}, {-20, 18}, {12, 18},
                               {18, 18}, {27, 18}, {-28, 8}, {12, 8},   {18, 8}};
  for (int window = 0; window < lit && window < int(std::size(windows)); ++window) {
    double left = x + windows[window][0] * scale, top = y - windows[window][1] * scale;
    canvas.rect(int(left), int(top), std::max(1, int(2.6 * scale)), std::max(2, int(4 * scale)), palette::fire[4]);
    if (scale >= 1.5) canvas.rect(int(left + 1.2 * scale), int(top), 1, int(4 * scale), palette::fire[2]);
  }
}

void grave(Canvas& canvas, int x, int y, int height, Color color, bool cross) {
  if (cross)
    canvas.rect(x, y - height, 2, height, color),
        canvas.rect(x - height / 4, y - height * 3 / 4, height / 2 + 2, 2, color);
  else
    canvas.rect(x - height / 4, y - height * 3 / 4, height / 2 + 2, height * 3 / 4, color),
        canvas.ellipse(x + 1, y - height * 0.72, height / 4.0 + 1, height / 4.0, color);
}

constexpr double horizon = 0.46;  // of a picture's height

double foot_of_end(const Canvas& canvas, double end) { return canvas.height() * std::lerp(horizon, 1, end); }

void corridor(Canvas& canvas, const Ramp& walls, const Ramp& floor, double walked, double light, Point lamp, double end) {
  double width = canvas.width(), height = canvas.height(), cx = width / 2, cy = height * horizon;
  canvas.each([&](int px, int py, Color) {
    double dx = (px + 0.5 - cx) / (width * 0.5), dy = (py + 0.5 - cy) / (height * (1 - horizon));
    double near_side = std::abs(dx), near_floor = dy, near_top = -dy * 1.15;
    double edge = std::max({near_side, near_floor, near_top, end, 0.02}),
           depth = 1 / edge;  // 1 at the screen, growing inwards
    double along = depth * 2 + walked;
    double away = std::hypot((px / width - lamp.x) * 1.5, py / height - lamp.y);
    double glow = light * std::clamp(1.25 - away * 2.3, 0.0, 1.0) * std::clamp(2.2 / depth, 0.0, 1.0);
    if (depth > 9) return palette::ink;
    if (edge == end) return dithered(walls, glow * 0.4, px, py);
    if (edge == near_floor) {
      bool seam = std::fmod(along * 1.5, 1.0) < 0.08 || std::fmod(std::abs(dx) * depth * 3, 1.0) < 0.07;
      return dithered(floor, glow * (seam ? 0.25 : 0.62 + 0.2 * noise(dx * depth * 12, along * 6, 3)), px, py);
    }
    if (edge == near_top) return dithered(walls, glow * (std::fmod(along, 1.0) < 0.14 ? 0.55 : 0.18), px, py);
    double up = dy * depth;  // -1 ceiling, 1 floor on the wall
    bool door = std::fmod(along + (dx > 0 ? 0.9 : 0), 2.2) < 0.62 && up > -0.35,
         frame = std::fmod(along + (dx > 0 ? 0.9 : 0) + 0.07, 2.2) < 0.76 && up > -0.45;
    double tone = door ? 0.14 : frame ? 0.75 : up > 0.45 ? 0.36 : std::fmod(along * 4, 1.0) < 0.5 ? 0.55 : 0.48;
    return dithered(walls, glow * tone * (dx < 0 ? 1 : 0.85), px, py);
  });
}

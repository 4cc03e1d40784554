// The films of the game, frame by frame: the logo at the start, the way between two levels, the end.
#include "cinematics.h"

#include "faces.h"
#include "kit/dice.h"
#include "kit/people.h"
#include "scenery.h"
#include "title.h"

using namespace kit;

namespace {

double between(double from, double to, double at) { return std::clamp((at - from) / (to - from), 0.0, 1.0); }
double eased(double share) { return share * share * (3 - 2 * share); }

void darken(Canvas& canvas, double light) {
  canvas.each([&](int, int, Color color) { return mix(palette::ink, color, light); });
}

// The heroine from behind, hardly more than a shape against the light; (x, y) is the ground under her. `step` counts
// her steps, `sunk` lets her down to the floor.
void walker(Canvas& canvas, double x, double y, double size, double step, Color color, double sunk = 0) {
  Character heroine = zoz();
  for (auto& [part, ramp] : heroine.ramps)
    for (Color& tone : ramp.tones) tone = mix(color, tone, 0.3);
  Pose stance;
  if (step > 0) stance = walking(0), stance.step = step / 2, stance.lift = 0.7 * std::abs(std::sin(step * 3.14159));
  stance.crouch = 1.6 * sunk, stance.limp = 0.6 * sunk;
  const double scale = size / 29;
  const View view{.yaw = back, .tilt = 12, .scale = scale, .x = x, .ground = y - 1.5 * scale};
  canvas.draw(paint(pose(heroine, stance).solid.look(view, canvas.width(), canvas.height()), heroine.ramps), 0, 0);
}

// A lit doorway and its shine on the floor; `open` is the width of the gap, from 0 to 1.
void doorway(Canvas& canvas, double x, double ground, double height, double open, Color light) {
  double half = height * 0.27 * open;
  if (half < 0.4) return;
  canvas.polygon({{x - half, ground},
                  {x + half, ground},
                  {x + half * 4 + height * 0.5, canvas.height() + 1.0},
                  {x - half * 4 - height * 0.5, canvas.height() + 1.0}},
                 with_alpha(light, 0.16 + 0.1 * open));
  canvas.rect(int(x - half), int(ground - height), std::max(1, int(half * 2)), int(height), light);
}

// The same door as it is shut, with a line of light under its leaves.
void shut_door(Canvas& canvas, double x, double ground, double height, const Ramp& wood, Color light) {
  const int half = int(height * 0.27), top = int(ground - height), bottom = int(ground);
  const auto tone = [&](int step) { return mix(palette::ink, wood[step], 0.8); };
  canvas.rect(int(x) - half - 3, top - 3, 2 * half + 7, bottom - top + 3, tone(3));
  for (const int left : {int(x) - half, int(x) + 1}) {
    canvas.rect(left, top, half, bottom - top, tone(1));
    canvas.frame(left, top, half, bottom - top, palette::ink);
    for (const double from : {0.07, 0.52}) {
      const int panel = top + int(height * from), border = half / 6;
      canvas.rect(left + border, panel, half - 2 * border, int(height * 0.38), tone(0));
      canvas.frame(left + border, panel, half - 2 * border, int(height * 0.38), tone(2));
    }
  }
  for (const int knob : {int(x) - 4, int(x) + 3}) canvas.rect(knob, top + int(height * 0.47), 2, 3, tone(4));
  canvas.rect(int(x) - half, bottom - 1, 2 * half + 1, 2, light);
}

// ---- the logo: something comes nearer with every heartbeat, then a light finds the name on the wall

void heartbeat(Canvas& canvas, int picture) {
  int beat = (picture + 1) / 2;
  bool second = picture > 0 && picture % 2 == 0;
  double near = std::pow(beat / 11.0, 1.8);
  corridor(canvas, beat % 3 == 2 ? palette::blood : palette::wood, palette::stone, beat * 0.3, 0.85, {0.5, 0.5});
  Face_of_fear visitor;
  visitor.skin = &palette::stone, visitor.mouth = second ? 0.15 + 0.4 * near : 0, visitor.eyes = palette::white,
  visitor.light = 0.5 + 0.3 * near;
  double size = 7 + 190 * near, x = 240 + (beat % 2 ? 14 : -14) * (1 - near), y = 122 + 6 * near;
  canvas.limb({x, y + size}, {x, y + size * 2.8}, size * 0.42, size * 0.7,
              Ramp{{palette::ink, palette::ink, palette::stone[0], palette::stone[0], palette::stone[1]}});
  draw_face(canvas, x, y, size, visitor);
}

void name_on_the_wall(Canvas& canvas, int frame) {  // 23 to 101
  static const Canvas name = title(60);             // as wide as the narrowest window
  double time = frame - 23, sweep = eased(between(0, 40, time)), all = eased(between(40, 60, time)),
         red = between(58, 78, time);
  double lamp_x = -60 + 600 * sweep, lamp_y = 135 + 16 * std::sin(time * 0.21), radius = 78 + 420 * all;
  int left = canvas.width() / 2 - name.width() / 2, top = 100;
  canvas.each([&](int x, int y, Color) {
    double away = std::hypot(x - lamp_x * (1 - all) - 240 * all, (y - lamp_y) * 1.1) / radius;
    double light = std::clamp(1.2 - away, 0.0, 1.0) * (1 - 0.75 * all);
    bool letter = !name.at(x - left, y - top).empty(), shade = !name.at(x - left - 2, y - top - 2).empty();
    double brick = y % 15 == 0 || (x + y / 15 % 2 * 17) % 34 == 0 ? 0.12 : 0.36 + 0.14 * noise(x / 8.0, y / 8.0, 4);
    if (letter) {
      const Ramp& ramp =
          red * 1.3 > 0.2 + 0.9 * noise(x / 14.0, y / 40.0, 7) + (y - top) / 150.0 ? palette::blood : palette::bone;
      double seen = std::max(light, all * 0.9);
      return mix(palette::ink, dithered(ramp, seen * (0.95 - 0.4 * (y - top) / name.height()), x, y),
                 std::min(1.0, seen * 2.5));
    }
    Color wall = dithered(palette::stone, light * (shade ? 0.05 : brick), x, y);
    return light < 0.06 ? palette::ink : mix(palette::ink, wall, std::min(1.0, light * 1.4));
  });
  double open = between(66, 72, time) * (time == 74 || time == 75 ? 0.1 : 1);  // they blink once
  if (open > 0) draw_eyes(canvas, 240, 42, 9, palette::blood[4], open);
}

// ---- from one level to the next

void way_on(Canvas& canvas, int frame, bool maniac) {
  const Ramp& walls = maniac ? palette::blood : palette::wood;
  Color light = maniac ? palette::blood[4] : palette::fire[4];
  const double walked = std::min(frame, 25), near = eased(walked / 25.0), shut = between(25, 38, frame),
               lamp = frame < 39 ? 0.9 - 0.6 * shut : 0.16, end = 0.12 + 0.4 * near;
  corridor(canvas, walls, palette::stone, walked * 0.17, lamp, {0.5, 0.5}, end);
  const double ground = foot_of_end(canvas, end), height = 230 * end, gap = between(0, 4, frame) * (1 - shut);
  shut_door(canvas, 240, ground, height, walls, light);
  doorway(canvas, 240, ground, height, gap, light);
  if (frame < 27) walker(canvas, 240, 250 - 48 * near, 128 - 66 * near, frame * 0.5, palette::ink);
  if (maniac)  // what stands beside the way sees her too
    for (int watcher = 0; watcher < 6; ++watcher)
      if ((frame + watcher * 7) % 9 < 6 && frame < 40)
        draw_eyes(canvas, watcher % 2 ? 90 + watcher * 13 : 390 - watcher * 13, 70 + watcher * 19, 3.5,
                  palette::fire[4]);
  if (frame >= 30 && frame < 37)  // and what is behind the door looks back, as long as there is a gap
    draw_eyes(canvas, 240, ground - height * 0.55, height * gap / 10, maniac ? palette::white : palette::blood[4],
              between(30, 32, frame));
  if (frame >= 39) darken(canvas, frame == 39 ? 0.8 : 0.55);
}

// ---- the end of the campaign

void dawn(Canvas& canvas, double risen) {
  const Ramp morning{{rgb(0x2a2340), rgb(0x6a3e5a), rgb(0xc8704c), rgb(0xf4b060), rgb(0xffeec0)}};
  sky(canvas, morning, 0.05 + 0.35 * risen, 0.35 + 0.6 * risen, 3);
  moon(canvas, 200, 176 - 62 * risen, 20, palette::fire);
  hills(canvas, 0.32, 26, rgb(0x4a2c48), 3), hills(canvas, 0.22, 18, rgb(0x2a1a30), 8);
  dead_tree(canvas, {52, 196}, 92, rgb(0x140d1c), 5);
  walker(canvas, 132, 196, 44, 0, rgb(0x140d1c));
}

void the_end(Canvas& canvas, int frame) {
  if (frame < 15) {  // an eye opens
    double open = eased(between(1, 11, frame)) * 78;
    canvas.each([&](int x, int y, Color) {
      double lid = open * std::max(0.0, 1 - std::pow((x - 160) / 150.0, 2)), away = std::hypot(x - 160.0, y - 120.0);
      if (std::abs(y - 120) > lid)
        return dithered(palette::cloth, std::abs(y - 120) < lid + 7 ? 0.34 : 0.14 + 0.1 * noise(x / 20.0, y / 20.0, 2),
                        x, y);
      if (std::abs(x - 150) < 5 && std::abs(y - 112) < 12) return palette::white;  // the door is mirrored in it
      if (away < 24) return palette::ink;
      return away < 56 ? dithered(palette::frost,
                                  0.7 - away / 130 + 0.3 * noise(std::atan2(y - 120.0, x - 160.0) * 9 + 40, 2, 6), x, y)
                       : dithered(palette::bone, 0.95 - away / 220, x, y);
    });
  } else if (frame < 50) {  // she gets up and walks into the light
    double near = eased(between(28, 49, frame));
    corridor(canvas, palette::stone, palette::stone, near * 3, 0.5 + 0.4 * near);
    double height = 40 + 170 * near, ground = 118 + 118 * near;
    doorway(canvas, 160, ground, height, between(15, 20, frame), palette::white);
    if (frame < 28)
      walker(canvas, 160, 196, 62, 0, palette::ink, 1 - eased(between(21, 27, frame)));
    else
      walker(canvas, 160, 196 + 16 * near, 62 - 8 * near, frame * 0.35, palette::ink);
  } else if (frame < 68) {
    dawn(canvas, 0.1);
    double white = 1 - eased(between(51, 67, frame));
    canvas.each([&](int, int, Color color) { return mix(color, palette::white, white); });
  } else if (frame < 88) {
    dawn(canvas, 0.1 + 0.9 * between(68, 87, frame));
  } else {  // and something has come out with her
    dawn(canvas, 1);
    darken(canvas, 1 - 0.97 * between(88, 91, frame));
    draw_eyes(canvas, 160, 104, 17, palette::blood[4],
              frame < 94 ? between(88, 91, frame) : 1 - between(94, 96, frame));
  }
}

void last_name(Canvas& canvas, int frame) {  // 0 to 7 once, then 8 to 37 round and round
  static const Canvas name = title(66);
  double shown = eased(between(0, 8, frame)), turn = (frame - 8) / 30.0 * 6.2831853;
  int left = 160 - name.width() / 2, top = 78;
  canvas.each([&](int x, int y, Color) {
    double flame = noise(x / 15.0 + 2 * std::cos(turn), y / 24.0 + 2 * std::sin(turn) + 40, 9);
    if (!name.at(x - left, y - top).empty())
      return mix(palette::ink, dithered(palette::bone, 0.62 + 0.5 * flame - 0.3 * (y - top) / 66.0, x, y), shown);
    double glow = shown * std::max(0.0, flame * 0.75 - std::abs(y - 120.0) / 110 - std::abs(x - 160.0) / 420);
    return glow < 0.04
               ? palette::ink
               : dithered(
                     Ramp{{palette::ink, palette::blood[0], palette::blood[1], palette::blood[2], palette::fire[2]}},
                     glow * 1.5, x, y);
  });
}

}  // namespace

void draw_cinematics(Album& album) {
  album.draw("cin_logo", [](Canvas& canvas, int frame) {
    frame < 23 ? heartbeat(canvas, frame) : name_on_the_wall(canvas, frame);
  });
  album.draw("cin_changelevelA", [](Canvas& canvas, int frame) { way_on(canvas, frame, false); });
  album.draw("cin_changelevelB", [](Canvas& canvas, int frame) { way_on(canvas, frame, true); });
  album.draw("cin_final", the_end);
  album.draw("cin_logo_final", last_name);
}

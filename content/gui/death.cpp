// What the player sees after dying: flashes of the killer, then a still picture behind the menu
#include "death.h"

#include "faces.h"
#include "fallen.h"
#include "kit/dice.h"

using namespace kit;

namespace {

// Fog that hardly shows; black where it ends
void darkness(Canvas& canvas, const Ramp& ramp, double light, std::uint64_t seed) {
  const Ramp deep{{palette::ink, mix(palette::ink, ramp[0], 0.6), ramp[0], ramp[1], ramp[2]}};
  canvas.each([&](int x, int y, Color) {
    double dx = (x + 0.5) / canvas.width() * 2 - 1, dy = (y + 0.5) / canvas.height() * 2 - 1;
    double fog = noise(x / 50.0, y / 32.0, seed) * 0.6 + noise(x / 15.0, y / 13.0, seed + 1) * 0.25;
    return dithered(deep, light * 1.5 * (fog + 0.25) * std::max(0.0, 1 - 0.75 * (dx * dx + dy * dy)), x, y);
  });
}

// Thrown against the glass: a ragged blot, what flew off it, and what runs down and gathers in a drop
void splash(Canvas& canvas, const Ramp& ramp, int drops, std::uint64_t seed) {
  Dice dice(seed);
  for (int drop = 0; drop < drops; ++drop) {
    const double x = dice.between(0, canvas.width()), y = std::pow(dice.unit(), 1.4) * canvas.height(),
                 size = 3 + 23 * std::pow(dice.unit(), 2);
    const Color color = ramp[dice.whole(0, 2)], wet = mix(color, ramp[3], 0.45);
    for (int run = 0; run < int(size / 5); ++run) {
      const double from = x + dice.between(-0.6, 0.6) * size, length = dice.between(0.8, 4) * size,
                   thick = dice.between(0.7, 1.6);
      canvas.limb({from, y}, {from, y + length}, thick * 1.5, thick * 0.7, Ramp{{color, color, color, color, color}});
      canvas.ellipse(from, y + length, thick * 1.4, thick * 2, color);
    }
    const int reach = int(size * 2.2);
    for (int py = int(y) - reach; py <= int(y) + reach; ++py)
      for (int px = int(x) - reach; px <= int(x) + reach; ++px) {
        const double dx = px + 0.5 - x, dy = (py + 0.5 - y) * 1.15, out = std::hypot(dx, dy) / size,
                     angle = std::atan2(dy, dx);
        const double ray = noise(std::cos(angle) * 3.2 + 9, std::sin(angle) * 3.2 + 9, seed + std::uint64_t(drop));
        const double edge = 0.45 + 0.4 * ray + 0.9 * std::pow(ray, 7);
        if (out < edge) canvas.blend(px, py, out < edge * 0.5 && dx + dy < -size * 0.2 ? wet : color);
      }
    for (int speck = 0; speck < 6; ++speck) {
      const double angle = dice.between(0, 6.283), out = size * dice.between(1.1, 2.1),
                   part = size * dice.between(0.03, 0.12) + 0.5;
      canvas.ellipse(x + std::cos(angle) * out, y + std::sin(angle) * out * 0.85, part, part, color);
    }
  }
}

// A hand that reaches in from the right: knotted fingers out of one palm, each with a hooked nail that casts a shadow
void claws(Canvas& canvas, const Ramp& ramp, int count, double length, std::uint64_t seed) {
  Dice dice(seed);
  const double right = canvas.width(), middle = canvas.height() * 0.52;
  const Ramp skin{{palette::ink, ramp[0], ramp[1], ramp[2], ramp[3]}},
      nail{{palette::ink, palette::bone[0], palette::bone[1], palette::bone[3], palette::bone[4]}};
  for (int finger = 0; finger < count; ++finger) {
    const double fan = count < 2 ? 0 : finger * 2.0 / (count - 1) - 1,
                 reach = length * (1 - 0.22 * fan * fan) * dice.between(0.92, 1.06);
    const Point root{right + 20, middle + fan * 46}, knuckle{right - reach * 0.34, middle + fan * 84 - 14},
        joint{right - reach * 0.66, middle + fan * 104 - 4 + dice.between(-6, 6)};
    Canvas drawn(canvas.width(), canvas.height());
    drawn.limb(root, knuckle, 19, 12, skin), drawn.limb(knuckle, joint, 11, 8, skin);
    drawn.ball(knuckle.x, knuckle.y, 15, 14, skin), drawn.ball(joint.x, joint.y, 11, 10, skin);
    Point at = joint;
    for (int step = 0; step < 26; ++step) {  // bends ever more towards the ground
      const double t = step / 26.0, turn = 3.05 - 1.5 * t * t;
      const Point next{at.x + std::cos(turn) * reach * 0.0155, at.y + std::sin(turn) * reach * 0.0155};
      drawn.limb(at, next, 8 * (1 - t) + 0.7, 8 * (1 - t) + 0.5, nail), at = next;
    }
    drawn.outline(palette::ink);
    const Canvas shape = drawn;
    canvas.each([&](int x, int y, Color below) {
      return shape.at(x - 4, y - 7).empty() ? below : mix(below, palette::ink, 0.7);
    });
    drawn.each([&](int x, int y, Color color) {  // wrinkles across the skin
      if (color.empty() || color.r > 150) return color;
      return noise(x / 3.0, y / 14.0, seed + std::uint64_t(finger)) > 0.72 ? mix(color, palette::ink, 0.45) : color;
    });
    canvas.draw(drawn, 0, 0);
  }
}

// The one with a caged light for a head. All about it is burnt away by that light, so that only what is black remains;
// (x, y) is the middle of the glass, size half its height.
void lantern(Canvas& canvas, double x, double y, double size) {
  constexpr Ramp black{{palette::ink, palette::ink, palette::ink, palette::ink, palette::ink}};
  const auto at = [&](double right, double down) { return Point{x + right * size, y + down * size}; };
  const auto bone = [&](Point from, Point to, double thick, double thin) {
    canvas.limb(from, to, thick * size, thin * size, black);
  };
  // a starved body on long legs, seen from the front
  bone(at(0, 1.1), at(0.05, 1.9), 0.12, 0.2), bone(at(0.05, 2.0), at(0, 2.7), 0.42, 0.3);
  for (int side : {-1, 1}) {
    bone(at(side * 0.3, 2.1), at(side * 0.46, 3.3), 0.17, 0.09),
        bone(at(side * 0.46, 3.3), at(side * 0.4, 4.5), 0.1, 0.07);
    bone(at(side * 0.16, 2.6), at(side * 0.2, 4.1), 0.1, 0.06);
    bone(at(side * 0.4, 4.5), at(side * 0.43, 4.62), 0.08, 0.14);
    for (int rag = 0; rag < 4; ++rag)
      bone(at(side * (0.1 + rag * 0.1), 2.3), at(side * (0.16 + rag * 0.12), 3.0 + rag % 2 * 0.35), 0.08, 0.02);
  }
  const auto half = [](double down) { return 0.68 - 0.15 * down; };
  canvas.each([&](int px, int py, Color below) {  // the glass, hottest in the middle
    const double right = (px + 0.5 - x) / size, down = (py + 0.5 - y) / size;
    if (std::abs(down) > 1 || std::abs(right) > half(down)) return below;
    const double out = std::hypot(right / half(down), down * 0.8);
    return dithered(Ramp{{palette::fire[2], palette::fire[3], palette::fire[4], palette::white, palette::white}},
                    1.12 - out * 0.95, px, py);
  });
  for (double bar : {-1.0, -0.62, 0.62, 1.0})
    for (double down = -1; down < 1; down += 0.5 / size) {
      const Point on = at(bar * half(down), down);
      canvas.ellipse(on.x, on.y, size * 0.05 + 0.5, size * 0.05 + 0.5, palette::ink);
    }
  canvas.polygon({at(-1.0, -0.92), at(-0.24, -1.36), at(0.24, -1.36), at(1.0, -0.92)}, palette::ink);  // roof and ring
  canvas.polygon({at(-0.66, 0.92), at(0.66, 0.92), at(0.5, 1.1), at(0.16, 1.24), at(-0.16, 1.24), at(-0.5, 1.1)},
                 palette::ink);
  for (double turn = 0; turn < 6.28; turn += 0.5 / size) {
    const Point on = at(0.17 * std::cos(turn), -1.48 + 0.17 * std::sin(turn));
    canvas.ellipse(on.x, on.y, size * 0.04 + 0.5, size * 0.04 + 0.5, palette::ink);
  }
  for (int side : {-1, 1})  // holes in the light: they look, and they smile
    canvas.polygon({at(side * 0.12, -0.06), at(side * 0.24, -0.3), at(side * 0.5, -0.4), at(side * 0.42, -0.12)},
                   palette::ink);
  std::vector<Point> grin;
  for (int tooth = 0; tooth <= 12; ++tooth) {
    const double right = -0.48 + tooth * 0.08;
    grin.push_back(at(right, 0.3 + 0.16 * (1 - right * right * 4.3) + (tooth % 2 ? 0.12 : 0)));
  }
  for (int tooth = 12; tooth >= 0; --tooth) {
    const double right = -0.48 + tooth * 0.08;
    grin.push_back(at(right, 0.3 + 0.42 * (1 - right * right * 4.3) + (tooth % 2 ? 0.02 : -0.1)));
  }
  canvas.polygon(grin, palette::ink);
}

Face_of_fear face(const Ramp& skin, Color eyes, double mouth, std::uint64_t seed) {
  Face_of_fear result;
  result.skin = &skin, result.eyes = eyes, result.mouth = mouth, result.seed = seed, result.light = 0.74;
  return result;
}

// The eighteen pictures that flash by; each has its own sound.
void killer(Canvas& canvas, int picture) {
  double cx = canvas.width() / 2.0, cy = canvas.height() / 2.0;
  const Ramp& dim = palette::stone;
  darkness(canvas, dim, 0.3, std::uint64_t(100 + picture));
  switch (picture) {
    case 0:
      draw_eyes(canvas, cx, cy - 10, 9, palette::white);
      break;
    case 1:
      draw_face(canvas, cx, cy - 16, 150, face(palette::stone, palette::white, 0.35, 2));
      break;
    case 2:
      canvas.fill(palette::blood[2]), splash(canvas, palette::blood, 60, 5);
      break;
    case 3:
      canvas.fill(palette::ink), splash(canvas, palette::blood, 34, 6);
      break;
    case 4:
      claws(canvas, palette::stone, 4, 260, 3);
      break;
    case 5:
      draw_face(canvas, cx, cy, 90, face(palette::flesh, palette::blood[4], 0.1, 4));
      break;
    case 6:
      draw_face(canvas, cx, cy - 60, 210, face(palette::flesh, palette::blood[4], 0.6, 4));
      break;
    case 7:
      draw_face(canvas, cx, cy - 170, 330, face(palette::flesh, palette::blood[4], 0.7, 4));
      break;
    case 8:
      canvas.fill(palette::white), draw_eyes(canvas, cx, cy, 20, palette::ink);
      break;
    case 9:
      draw_face(canvas, cx, cy, 110, face(palette::cloth, palette::magic[4], 0, 9));
      break;
    case 10:
      draw_face(canvas, cx, cy, 170, face(palette::cloth, palette::magic[4], 0.4, 9)),
          claws(canvas, palette::cloth, 2, 150, 8);
      break;
    case 11:
      splash(canvas, palette::toxin, 30, 11), draw_eyes(canvas, cx, cy, 8, palette::toxin[4]);
      break;
    case 12:
      draw_face(canvas, cx, cy, 120, face(palette::toxin, palette::toxin[4], 0.3, 12));
      break;
    case 13:
      draw_face(canvas, cx, cy - 40, 230, face(palette::toxin, palette::toxin[4], 0.65, 12));
      break;
    case 14:
      draw_face(canvas, cx, cy, 110, face(palette::frost, palette::white, 0.12, 14));
      break;
    case 15:
      claws(canvas, palette::frost, 5, 300, 15);
      break;
    case 16:
      draw_face(canvas, cx, cy, 130, face(palette::bone, palette::ink, 0.2, 16));
      break;
    case 17:
      draw_face(canvas, cx, cy - 50, 220, face(palette::frost, palette::white, 0.6, 14));
      break;
  }
}

// Where the dead lie: left of the words and below them, in what light is left
constexpr double ground_x = 62, ground_y = 178;

// Light that sinks into black
Ramp sunk(const Ramp& ramp) {
  return {{palette::ink, mix(palette::ink, ramp[0], 0.6), ramp[0], mix(ramp[0], ramp[1], 0.6), ramp[1]}};
}

// Flagstones that show only in the light round the middle of the body
void floor_in_the_dark(Canvas& canvas, const Ramp& ramp, double light) {
  const Ramp tones = sunk(ramp);
  canvas.each([&](int x, int y, Color below) {
    const double dx = (x + 0.5 - ground_x) / 68, dy = (y + 0.5 - ground_y) / 34,
                 lit = light * std::pow(std::max(0.0, 1 - dx * dx - dy * dy), 0.8);
    if (lit <= 0) return below;
    const int row = (y - int(ground_y) + 40) / 9;
    const double lean = 1 + (y - ground_y) / 130, across = (x - ground_x) / lean + 300 + row % 2 * 14;
    const bool seam = (y - int(ground_y) + 40) % 9 == 0 || std::fmod(across, 28) < 1;
    return dithered(tones, lit * (seam ? 0.45 : 0.9 + 0.25 * (noise(x / 6.0, y / 4.0, 7) - 0.5)), x, y);
  });
}

void pool(Canvas& canvas, double x, double y, double width, double height, const Ramp& ramp) {
  canvas.each([&](int px, int py, Color below) {
    const double dx = (px + 0.5 - x) / width, dy = (py + 0.5 - y) / height,
                 edge = dx * dx + dy * dy - 0.7 - 0.5 * noise(px / 9.0, py / 5.0, 5);
    return edge > 0                                             ? below
           : edge > -0.12                                       ? ramp[0]
           : dy < -0.15 && noise(px / 11.0, py / 2.5, 8) > 0.66 ? ramp[2]
                                                                : ramp[1];
  });
}

// Whoever did it stands over her; hardly more than the eyes can be told.
void killer_above(Canvas& canvas) {
  Face_of_fear watcher = face(palette::stone, palette::blood[3], 0.14, 31);
  watcher.light = 0.36, watcher.pupil = 0.25;
  draw_face(canvas, ground_x, 64, 40, watcher);
}

}  // namespace

void draw_death_screens(Album& album) {
  album.draw("spr_DeathScreen_Common", killer);
  album.draw("spr_DeathScreen_Lantern", [](Canvas& canvas, int frame) {  // from afar, then its face, then nearer
    const double size[] = {34, 118, 66}, y[] = {70, 120, 96};
    lantern(canvas, canvas.width() / 2.0, y[frame], size[frame]);
  });

  // A chest that opens, and what sits in it
  album.draw("spr_sequence_MimicOpen", [](Canvas& canvas, int frame) {
    const int open = frame * 2, rim = 17 - open / 2;  // where the lid ends
    if (open > 0) canvas.rect(5, rim, 22, 20 - rim, grey(16));
    const int lid_rows[] = {9, 6, 4, 3, 2, 2, 1, 1};  // it is round: how far each row of it stays from the sides
    for (int row = 0; row < 8; ++row) {
      const int side = 3 + lid_rows[row] / 2, y = rim - 8 + row;
      canvas.rect(side, y, 32 - 2 * side, 1, grey(row < 2 ? 235 : row < 5 ? 205 : 175));
      canvas.put(side, y, grey(70)), canvas.put(31 - side, y, grey(70));
    }
    canvas.rect(3, rim, 26, 1, grey(90));
    canvas.rect(4, 19, 24, 10, grey(170)), canvas.frame(4, 19, 24, 10, grey(70));
    canvas.rect(5, 23, 22, 1, grey(120));
    for (int band : {8, 21}) {
      canvas.rect(band, rim - 7, 3, 7, grey(110)), canvas.rect(band, rim - 7, 1, 7, grey(240));
      canvas.rect(band, 19, 3, 10, grey(110)), canvas.rect(band, 19, 1, 10, grey(240));
    }
    canvas.rect(13, 18, 6, 7, grey(60)), canvas.rect(14, 19, 4, 5, grey(240)), canvas.rect(15, 21, 2, 2, grey(16));
    if (open < 4) return;
    for (int tooth = 0; tooth < 5; ++tooth) {
      const double left = 6.0 + tooth * 4, length = open / 3.5;
      canvas.polygon({{left, 19.0}, {left + 3, 19.0}, {left + 1.5, 19 - length}}, grey(255));
      canvas.polygon({{left + 1, rim + 1.0}, {left + 4, rim + 1.0}, {left + 2.5, rim + 1 + length}}, grey(255));
    }
  });
  album.draw("spr_DeathScreen_Mimic", [](Canvas& canvas, int frame) {
    Face_of_fear mimic = face(palette::wood, palette::fire[4], 0.05 + frame * 0.06, 40);
    mimic.teeth = 12, mimic.ears = 0;
    canvas.fill(palette::ink);
    draw_face(canvas, 80, 52 - frame, 34 + frame * 7, mimic);
  });

  // The place comes first, then whoever died there, then what moves.
  album.draw("spr_DeathBackground_Zoz", [](Canvas& canvas, int frame) { draw_fallen(canvas, 52, 54, Fate(frame)); });

  album.draw("spr_DeathBackground_PhysA", [](Canvas& canvas, int) {
    canvas.fill(palette::ink);
    killer_above(canvas);
    floor_in_the_dark(canvas, palette::stone, 0.95);
    pool(canvas, ground_x + 4, ground_y + 5, 50, 12, palette::blood);
  });
  album.draw("spr_DeathBackground_PhysB", [](Canvas& canvas, int frame) {  // drops fall from its jaws on her back
    for (int drop = 0; drop < 2; ++drop) {
      const int phase = (frame + drop * 8) % 14, x = int(ground_x) - 5 + drop * 12,
                ground = int(ground_y) - 28 + drop, top = 96;
      if (phase < 8) {
        const int y = top + phase * phase * (ground - top) / 64;
        canvas.rect(x, y, 1, 2 + phase / 2, palette::blood[3]), canvas.put(x, y + 2 + phase / 2, palette::blood[4]);
      } else if (phase < 12) {
        for (int side : {-1, 1})
          canvas.rect(x + side * (phase - 6) * 2, ground - (phase < 10), 2, 1, palette::blood[3]);
      }
    }
  });
  album.draw("spr_DeathBackground_PsyA", [](Canvas& canvas, int) {
    canvas.fill(palette::ink);
    floor_in_the_dark(canvas, palette::frost, 0.75);
  });
  // Eyes open one pair after another, all round her and never where words stand.
  album.draw("spr_DeathBackground_PsyB", [](Canvas& canvas, int frame) {
    Dice dice("those who watch");
    for (int pair = 0; pair < 13; ++pair) {
      const double x = dice.between(14, 306), y = dice.between(14, 96), size = dice.between(1.6, 4.5),
                   open = std::sin(std::clamp((frame - pair * 0.8) / 9.0, 0.0, 1.0) * 3.14159);
      if (open > 0.1) draw_eyes(canvas, x, y, size, palette::frost[4], open);
    }
  });
  auto poisoned = [](Canvas& canvas, int frame) {
    canvas.fill(palette::ink);
    floor_in_the_dark(canvas, palette::stone, 0.9);
    pool(canvas, ground_x + 18, ground_y + 5, 36, 11, palette::toxin);
    Dice dice(std::uint64_t(230 + frame));
    for (int bubble = 0; bubble < 9; ++bubble) {
      const double x = ground_x + 18 + dice.between(-26, 26), y = ground_y + 6 + dice.between(-4, 5),
                   size = dice.between(0.8, 2.4);
      canvas.ellipse(x, y, size, size * 0.8, palette::toxin[2]);
      canvas.put(int(x - size / 2), int(y - size / 2), palette::toxin[4]);
    }
    canvas.each([&](int x, int y, Color below) {  // the fumes that did it
      const double up = (ground_y - 12 - y) / 120, aside = (x - ground_x) / 64;
      if (up < 0 || up > 1) return below;
      const double fog = 0.6 * noise(x / 30.0 + frame * 0.1, y / 24.0 + frame * 0.15, 221) +
                         0.4 * noise(x / 11.0, y / 9.0 + frame * 0.3, 222) - 0.12 - 0.45 * up - 0.5 * aside * aside;
      return fog <= 0 ? below : dithered(sunk(palette::toxin), std::min(1.0, up * 2.5) * fog * 1.2, x, y);
    });
  };
  album.draw("spr_DeathBackground_Toxic", poisoned);
  album.draw("spr_DeathBackground_ToxicArcade", poisoned);
  // The light has left nothing of her but ash.
  album.draw("spr_DeathBackground_Lantern", [](Canvas& canvas, int frame) {
    const Ramp warm{{palette::ink, palette::fire[0], palette::fire[1], palette::fire[2], palette::fire[3]}};
    const double strength[] = {0.7, 0.95, 0.3, 1, 0.45, 0.85};
    constexpr double lamp_y = 70;
    canvas.each([&](int x, int y, Color) {  // a cone from the lamp to the ground
      const double down = (y - lamp_y) / (ground_y + 18 - lamp_y),
                   aside = std::abs(x + 0.5 - ground_x) / (10 + 50 * down),
                   halo = 0.5 - std::hypot(x - ground_x, y - lamp_y) / 60,
                   cone = down < 0 || down > 1 ? 0 : 0.42 * (1 - 0.35 * down) * (1 - aside * aside);
      return dithered(warm, strength[frame] * std::max({0.0, halo, cone}), x, y);
    });
    for (int flake = 0; flake < 420; ++flake) {
      Dice dice{std::uint64_t(flake)};
      const double out = dice.between(-1, 1), up = dice.unit() * (1 - out * out);
      canvas.rect(int(ground_x + out * 38), int(ground_y + 8 - up * 11 + 4 * std::sqrt(1 - out * out) * (1 - up)), 2, 1,
                  up > 0.5 ? palette::stone[2] : palette::stone[1]);
      if (flake % 19 == 0)
        canvas.put(int(ground_x + out * 30), int(ground_y + 8 - up * 8), palette::fire[frame % 2 ? 3 : 4]);
    }
    const int x = int(ground_x), y = int(lamp_y);
    canvas.rect(x, 0, 1, y - 16, palette::ink), canvas.frame(x - 4, y - 18, 9, 7, palette::ink);
    canvas.polygon({{x - 10.0, y - 8.0}, {x + 0.5, y - 14.0}, {x + 11.0, y - 8.0}}, palette::ink);
    canvas.rect(x - 8, y - 8, 17, 19, palette::ink);
    canvas.rect(x - 6, y - 6, 13, 15, mix(palette::fire[1], palette::fire[4], strength[frame]));
    canvas.rect(x - 3, y - 6, 1, 15, palette::ink), canvas.rect(x + 3, y - 6, 1, 15, palette::ink);
    canvas.rect(x - 10, y + 10, 21, 3, palette::ink);
  });
}

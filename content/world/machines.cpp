// Machines, things that break in steps, and what opens the way to other places.
#include "kit/dice.h"
#include "kit/sculpture.h"
#include "parts.h"
#include "workshop.h"

namespace world {

using namespace kit;

namespace {

using namespace palette;

// Wheels turn in the game, so they are drawn face on with the same light all round.
void wheel(Canvas& c, double radius, double rim, int spokes, const Ramp& ramp, int teeth = 0) {
  double middle = c.width() / 2.0;
  c.each([&](int x, int y, Color) {
    double dx = x + 0.5 - middle, dy = y + 0.5 - middle, far = std::hypot(dx, dy), angle = std::atan2(dy, dx);
    double edge = teeth && std::cos(angle * teeth) > 0 ? radius : teeth ? radius - 4 : radius;
    if (far > edge) return clear;
    if (far > radius - rim - (teeth ? 4 : 0)) {
      double across = (edge - far) / (rim + (teeth ? 4 : 0));
      return ramp[across < 0.15 ? 1 : across < 0.4 ? 3 : across < 0.8 ? 2 : 1];
    }
    if (far < radius * 0.16) return ramp[far < radius * 0.06 ? 0 : far < radius * 0.12 ? 3 : 1];
    double turn = std::fmod(std::abs(angle) / 6.28319 * spokes * (angle < 0 ? -1 : 1) + spokes + 0.5, 1.0) - 0.5;
    double aside = std::abs(turn) * 6.28319 / spokes * far, half = radius * 0.045 + 1;
    return aside < half ? ramp[aside < half * 0.5 ? 3 : 1] : clear;
  });
  c.outline(ink);
}

void pipe_stub(Solid& s, double x, double z) {
  s.rod({x, -4, z}, {x * 1.6, -4, z}, 2, copper), s.rod({x * 1.6, -4, z}, {x * 1.6, -4, 0}, 2, copper);
}

void gauge(Solid& s, double x, double y, double z) {
  s.drum(x, y, z, 0.1, 0.1, brass), s.box(x - 2, y, z - 2, 4, 1, 4, brass),
      s.box(x - 1, y + 1, z - 1, 2, 1, 2, Stuff::glow(bone, 4)), s.box(x, y + 1, z, 1, 1, 1, Stuff::glow(blood, 3));
}

void tank(Solid& s, const Ramp& ramp, bool broken) {
  s.drum(0, -7, 0, 8, 24, ramp), s.ball(0, -3.8, 24, 8, 4.8, 5, ramp);
  for (int z : {5, 18}) s.drum(0, -7, z, 8.6, 2, Stuff(ramp, 1));
  pipe_stub(s, -6, 20), gauge(s, 0, 1, 12);
  if (broken)
    s.cut({-9, -8, 4}, {10, 4, 16},
          [](double x, double y, double z) { return std::hypot(x - 2, y, z - 10) < 5 + std::sin(x * 3 + z * 2); }),
        s.paint(-8, -8, 3, 16, 10, 14, Stuff(ramp, -1, 0.5));
}

void valve(Solid& s, double turned, bool broken) {
  const auto pipe = [&](double from, double to, double radius, const Stuff& stuff) {  // cut off straight at both ends
    s.shape(
        {from, -9, 3}, {to, 1, 13}, [=](double, double y, double z) { return std::hypot(y + 4, z - 8) <= radius; },
        stuff, true);
  };
  pipe(-16, 16, 3, copper);
  for (double x : {-16.0, -9.0, 7.0, 14.0}) pipe(x, x + 2, 4.4, iron);  // flanges
  s.rod({0, -4, 8}, {0, 3, 10}, 1.5, iron);
  if (broken)
    return s.cut({-4, -10, 4}, {5, 6, 16},
                 [](double x, double, double z) { return std::hypot(x, z - 9) < 3.6 + std::sin(x * 5); });
  for (int spoke = 0; spoke < 24; ++spoke) {
    double a = spoke * 0.2618;
    s.box(std::cos(a) * 6 - 0.5, 3, 10 + std::sin(a) * 6, 2, 1, 2, blood);
  }
  for (int spoke = 0; spoke < 3; ++spoke) {
    double a = spoke * 2.094 + turned;
    s.rod({0, 3, 10.5}, {std::cos(a) * 5, 3, 10.5 + std::sin(a) * 5}, 0.7, blood);
  }
}

void pump(Solid& s, int kind, bool broken) {
  s.box(-12, -11, 0, 24, 11, 4, Stuff(stone, -1));
  s.rod({-8, -6, 10}, {8, -6, 10}, 6, kind % 2 ? iron : copper);
  for (int x = -7; x < 8; x += 4) s.paint(x, -13, 3, 1, 14, 14, Stuff(kind % 2 ? iron : copper, -1));
  if (kind == 7 || kind == 9) s.drum(3, -6, 15, 3, 9, brass), s.ball(3, -6, 24, 3, 3, 2, brass);
  if (kind == 8 || kind == 10)
    s.rod({-5, -6, 16}, {-5, -6, 22}, 1.6, iron), s.rod({-5, -6, 22}, {12, -6, 22}, 1.6, iron),
        s.rod({12, -6, 22}, {12, -6, 0}, 1.6, iron);
  if (kind > 8) gauge(s, 8, 1, 11);
  for (int x : {-11, 9}) s.box(x, -7, 4, 2, 4, 4, iron);
  if (broken)
    s.cut({-10, -13, 6}, {10, 2, 18},
          [](double x, double y, double z) { return std::hypot(x + 2, y, z - 12) < 5 + std::sin(x * 4 + z); }),
        s.paint(-12, -12, 0, 24, 13, 12, Stuff(ink_ramp(), 1, 0.4));
}

// A ring of signs with a star in it, lying on the floor; a veil of light rises from it.
void pentagram(Canvas& c, double cx, double cy, double rx, double ry, const Ramp& ramp, int frame, int frames,
               int rise) {
  auto at = [&](double angle, double share) {
    return Point{cx + std::cos(angle) * rx * share, cy + std::sin(angle) * ry * share};
  };
  for (int step = 0; step < 160; ++step) {
    Point p = at(step * 0.03927, 1), q = at(step * 0.03927, 0.84);
    c.put(int(p.x), int(p.y), ramp[3]);
    if (step % 2) c.put(int(q.x), int(q.y), ramp[2]);
  }
  for (int corner = 0; corner < 5; ++corner) {
    Point a = at(corner * 1.25664 - 1.5708, 0.84), b = at((corner + 2) * 1.25664 - 1.5708, 0.84);
    c.line(int(a.x), int(a.y), int(b.x), int(b.y), ramp[(corner + frame) % 5 == 0 ? 4 : 3]);
  }
  Dice dice("sparks");
  for (int spark = 0; spark < rise; ++spark) {
    double angle = dice.between(0, 6.283), start = dice.unit(), up = std::fmod(start + double(frame) / frames, 1.0);
    Point p = at(angle, 0.9);
    int high = int(3 * (1 - up)) + 1;
    c.rect(int(p.x), int(p.y - up * rise * 1.3) - high, 1, high, ramp[up < 0.3 ? 4 : up < 0.7 ? 3 : 2]);
  }
}

// The great star of hell: blood vessels under the skin of the floor run from point to point, and small ones leave them.
void star_of_veins(Canvas& c) {
  const auto point = [&](int corner) {
    const double angle = corner * 1.25664 - 1.5708;
    return Point{200 + std::cos(angle) * 196, 116 + std::sin(angle) * 112};
  };
  const auto along = [&](int corner, double share) {
    const Point from = point(corner), to = point(corner + 2);
    const double far = share * std::hypot(to.x - from.x, to.y - from.y), calm = std::min(1.0, 8 * share * (1 - share));
    const double sway = calm * (2.6 * std::sin(far / 11 + corner) + 1.8 * std::sin(far / 4.7 + corner * 2));
    return Point{from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share + sway};
  };
  constexpr int steps = 1200;
  Dice dice("vessels");
  for (int corner = 0; corner < 5; ++corner)
    for (int shoot = 1; shoot < 16; ++shoot) {
      Point at = along(corner, (shoot + dice.between(-0.3, 0.3)) / 16);
      double angle = dice.between(0, 6.283);
      for (int length = dice.whole(9, 24); length > 0; --length) {
        angle += dice.between(-0.35, 0.35), at.x += std::cos(angle), at.y += std::sin(angle) * 0.7;
        c.rect(int(at.x), int(at.y), length > 10 ? 2 : 1, 1, blood[2]);
      }
    }
  for (const int width : {3, 1})
    for (int corner = 0; corner < 5; ++corner)
      for (int step = 0; step <= steps; ++step) {
        const Point at = along(corner, double(step) / steps);
        c.rect(int(at.x) - width / 2, int(at.y) - width / 2, width, width, blood[width == 3 ? 3 : 4]);
      }
}

void portal(Workshop& workshop, const std::string& sprite, const Ramp& ramp, bool inward) {
  workshop.draw(sprite, 12, 36, 40, 18, 34, [&](Canvas& c, int frame) {
    double turn = frame * 0.5236 * (inward ? 1 : -1);
    c.each([&](int x, int y, Color) {
      double dx = (x - 17.5) / 14, dy = (y - 17.5) / 16, far = std::hypot(dx, dy);
      if (far > 1) return clear;
      double swirl = std::sin(std::atan2(dy, dx) * 3 + far * 9 - turn * 3);
      if (far > 0.9) return ramp[3 + (swirl > 0.3)];
      return far < 0.25 ? ink : ramp[std::clamp(int(far * 3.4 + swirl * 0.9), 0, 4)];
    });
    for (int mote = 0; mote < 6; ++mote) {
      double angle = mote * 1.047 + turn, far = inward ? 1.12 : 1.05;
      c.put(int(17.5 + std::cos(angle) * 15 * far), int(17.5 + std::sin(angle) * 16.5 * far), ramp[4]);
    }
    c.box(6, 34, 24, 5, 2, stone);
    c.outline(ink);
  });
}

// One that is taller than anybody, wrapped in a shroud to the ground: its long head bowed until the last moment
Sculpture mourner(double bowed) {
  enum : int { shroud, fold, hair, skin };
  Sculpture solid;
  for (double up = 0; up <= 24; up += 0.5) {  // falls in folds, wide on the ground, narrow at the shoulders
    const double wide = 7.6 - 4.4 * std::pow(up / 24, 0.7) + (up > 17 ? 1.5 * std::sin((up - 17) / 7 * 3.14159) : 0);
    for (int pleat = 0; pleat < 14; ++pleat) {
      const double angle = pleat / 14.0 * 6.283 + 0.03 * up;
      solid.ball({std::cos(angle) * wide, up, std::sin(angle) * wide * 0.7}, pleat % 2 ? 1.9 : 1.5,
                 pleat % 2 ? shroud : fold);
    }
  }
  const Vec withers{0, 23, 0}, poll{0, 35 - 2.5 * bowed, 1.5 + 2 * bowed};
  solid.limb(withers, poll, 3.4, 2.5, skin);
  const auto on_head = [&](Vec v) { return poll + turned_x(v, -24 * bowed); };
  solid.ball(on_head({0, 0.5, 0.5}), 3.5, skin);
  solid.limb(on_head({0, -0.5, 2}), on_head({0, -6.5, 4}), 2.7, 1.7, skin);
  for (int side : {-1, 1}) {
    solid.limb(on_head({side * 2.2, 2.5, 0}), on_head({side * 3.4, 7.5, -0.5}), 1.3, 0.45, skin);
    for (int lock = 0; lock < 4; ++lock)
      solid.limb(on_head({side * (1.6 + lock * 0.5), 3.0 - lock, -0.5}),
                 Vec{side * (4.0 + lock * 0.7), 21.0 - lock * 4 - (side > 0 ? 2 : 0), 2.5}, 1.1, 0.6, hair);
  }
  return solid;
}

// Comes up through a black pool that nobody has seen before, and looks at last.
void draw_mourner(Canvas& canvas, int frame) {
  constexpr double x = 20, ground = 42;
  constexpr double sunk[] = {60, 50, 40, 33, 26, 19, 12, 6, 2, 0, 0},
                   pool[] = {3, 7, 11, 13, 14, 14.5, 15, 15, 15, 14.5, 14};
  const double wide = pool[frame], deep = wide * 0.32;
  canvas.ellipse(x, ground, wide, deep, ink);
  for (double angle = 0; angle < 6.28 && frame < 9; angle += 0.1)  // the light of the place on its ripples
    if (int(angle * 2.4 + frame) % 3 == 0)
      canvas.put(int(x + std::cos(angle) * wide * 0.8), int(ground + std::sin(angle) * deep * 0.8),
                 blood[1 + frame % 2]);
  const View view{.yaw = front, .tilt = 14, .x = x, .ground = ground + 1};
  const double bowed = frame < 8 ? 1 : frame == 8 ? 0.7 : frame == 9 ? 0.3 : 0;
  const Ramp dark{{ink, rgb(0x1d1828), cloth[1], cloth[2], cloth[3]}};
  Canvas figure =
      paint(mourner(bowed).look(view, 40, 48), {{0, Ramp{{cloth[0], cloth[1], cloth[1], cloth[2], cloth[3]}}},
                                                {1, dark},
                                                {2, Ramp{{ink, ink, rgb(0x1d1828), cloth[1], cloth[2]}}},
                                                {3, bone}});
  figure.outline(ink);
  const auto on_face = [&](Vec v) {
    return project(Vec{0, 35 - 2.5 * bowed, 1.5 + 2 * bowed} + turned_x(v, -24 * bowed), view);
  };
  for (int side : {-1, 1}) {  // empty sockets, until something burns in them
    const Vec socket = on_face({side * 2.4, 0.4, 3.4}), nostril = on_face({side * 1.2, -6.2, 5.6});
    const int left = int(socket.x) - (side > 0);
    figure.rect(left, int(socket.y), 2, 2, ink);
    figure.put(int(nostril.x), int(nostril.y), bone[0]);
    if (frame == 9) figure.put(int(socket.x), int(socket.y) + 1, blood[3]);
    if (frame == 10)
      figure.rect(left, int(socket.y), 2, 2, blood[4]), figure.put(int(socket.x), int(socket.y), rgb(0xffe0a0));
  }
  figure.each([&](int column, int row, Color color) {
    const double aside = (column + 0.5 - x) / wide;
    const double edge = std::abs(aside) < 1 ? ground + deep * std::sqrt(1 - aside * aside) - 1 : 0;
    return row + sunk[frame] < edge ? color : clear;
  });
  canvas.draw(figure, 0, int(sunk[frame]));
}

}  // namespace

void make_machines(Workshop& workshop) {
  const Ramp black = ink_ramp();

  workshop.draw("spr_gear", 1, 66, 66, [](Canvas& c, int) { wheel(c, 32, 7, 6, copper, 16); });
  workshop.draw("spr_piston_04", 1, 162, 162, [](Canvas& c, int) { wheel(c, 80, 11, 8, iron); });
  workshop.draw("spr_piston_03", 1, 98, 98, [](Canvas& c, int) {
    wheel(c, 47, 5, 5, copper);
    c.ellipse(49, 89, 6, 6, ink), c.ellipse(49, 89, 5, 5, brass[2]),
        c.ellipse(48, 88, 2.5, 2.5, brass[4]);  // the crank pin, 40 from the middle
  });
  // The rod's origin is its right end, where it holds the piston
  workshop.draw("spr_piston_01", 1, 246, 20, 238, 10, [](Canvas& c, int) {
    c.rect(8, 6, 230, 8, iron[2]), c.rect(8, 6, 230, 2, iron[4]), c.rect(8, 12, 230, 2, iron[1]);
    for (int x : {8, 237})
      c.ellipse(x, 10, 8, 8, brass[2]), c.ellipse(x, 10, 6, 6, brass[3]), c.ellipse(x, 10, 3, 3, ink);
    c.outline(ink);
  });
  workshop.draw("spr_piston_02", 1, 84, 46, 38, 23, [](Canvas& c, int) {
    c.rect(1, 19, 40, 8, iron[3]), c.rect(1, 25, 40, 2, iron[1]);
    c.rect(38, 2, 44, 42, copper[2]), c.rect(38, 2, 44, 3, copper[4]), c.rect(38, 38, 44, 6, copper[1]);
    for (int x : {42, 52, 62, 72}) c.rect(x, 2, 3, 42, copper[1]), c.rect(x + 3, 2, 1, 42, copper[3]);
    c.outline(ink);
  });
  workshop.draw("spr_propeller_01", 1, 58, 58, [](Canvas& c, int) {
    c.each([](int x, int y, Color) {
      double dx = x - 28.5, dy = y - 28.5, far = std::hypot(dx, dy), angle = std::atan2(dy, dx);
      if (far < 6) return far < 3 ? brass[4] : brass[2];
      double blade = std::sin(angle * 4 + far * 0.05);
      return far < 27 && blade > 0.25 ? iron[blade > 0.85 ? 4 : blade > 0.6 ? 3 : 2] : clear;
    });
    c.outline(ink);
  });
  workshop.draw("spr_conveyor_roller", 8, 34, 18, [](Canvas& c, int frame) {
    c.rect(1, 1, 32, 16, iron[1]);
    for (int x = -8; x < 32; x += 8)
      c.rect(std::max(1, x + frame + 1), 3, x + frame < 0 ? 3 + x + frame : std::min(3, 32 - x - frame), 12, iron[3]);
    for (int y : {1, 15}) c.rect(1, y, 32, 2, copper[2]), c.rect(1, y, 32, 1, copper[3]);
    c.outline(ink);
  });

  workshop.build("spr_interact_indust1", 2, [](Solid& s, int frame) { tank(s, copper, frame == 1); });
  workshop.build("spr_interact_indust5", 3, [](Solid& s, int frame) { valve(s, frame * 0.5, frame == 2); });
  workshop.build("spr_interact_indust6", 3, [](Solid& s, int frame) {
    valve(s, 1 + frame * 0.5, frame == 2), s.rod({10, -4, 8}, {10, -4, 24}, 3, copper);
  });
  for (int kind = 7; kind <= 10; ++kind)
    workshop.build("spr_interact_indust" + std::to_string(kind), 2,
                   [kind](Solid& s, int frame) { pump(s, kind, frame == 1); });

  workshop.build("spr_interact_explosives", 8, [&](Solid& s, int frame) {  // 0 whole, then it burns
    s.drum(0, -7, 0, 7, frame == 0 ? 18 : 8, Stuff(blood, 0));
    for (double z : {3.0, 13.0})
      if (frame == 0 || z < 8) s.drum(0, -7, z, 7.5, 1.5, iron);
    if (frame == 0)
      return s.paint(-4, -3, 6, 8, 4, 6, brass), s.paint(-1, -3, 8, 2, 4, 3, black), s.paint(-1, -3, 6, 2, 4, 1, black),
             s.drum(3, -9, 18, 1.6, 1.5, iron);
    s.cut({-8, -15, 5}, {8, 2, 10},
          [](double x, double y, double z) { return z > 5.5 + std::sin(x * 1.4) * 1.8 || std::hypot(x, y + 7) < 5.5; });
    for (int tongue = 0; tongue < 4; ++tongue)
      burn(s, {tongue * 3.4 - 5, -6, 9.0 + tongue % 2 * 2}, 4, frame + tongue * 2);
  });
  workshop.build("spr_interact_pillar", 6, [](Solid& s, int frame) {
    s.box(-11, -15, 0, 22, 15, 6, Stuff(stone, 0, 0.08)), s.drum(0, -8, 6, 8, 58, Stuff(stone, 0, 0.05)),
        s.box(-11, -15, 64, 22, 15, 7, Stuff(stone, 0, 0.08));
    for (int groove = -6; groove < 8; groove += 4) s.paint(groove, -4, 8, 1, 6, 54, Stuff(stone, -1));
    if (frame == 0) return;
    Dice d("pillar");
    for (int hit = 0; hit < frame * 3; ++hit) {
      double x = d.between(-8, 8), z = d.between(12, 66), r = d.between(2, 4 + frame * 0.6);
      s.cut({x - r, -12, z - r}, {x + r, 2, z + r},
            [=](double px, double y, double pz) { return std::hypot(px - x, (y + 1) * 0.7, pz - z) < r; });
    }
    if (frame == 5)
      s.cut({-13, -17, 22}, {13, 2, 80},
            [](double x, double, double z) { return z > 26 + std::sin(x * 0.9) * 4 + x * 0.5; });
    for (int rubble = 0; rubble < frame * 3; ++rubble)
      s.ball(d.between(-15, 15), d.between(-5, 3), 1, d.between(1, 3), 1.6, d.between(1, 2), Stuff(stone, 0));
  });
  workshop.build("spr_interact_wood", 6, [](Solid& s, int frame) {
    for (int x : {-19, 16}) s.box(x, -4, 0, 3, 3, frame < 5 ? 27 : 8, wood);
    Dice d("planks");
    for (int plank = 0; plank < 5; ++plank) {
      double z = 3 + plank * 5, tilt = d.between(-0.07, 0.07);
      bool gone = plank < frame;
      if (gone) {
        s.rod({d.between(-16, 4), d.between(0, 3), 0.5}, {d.between(5, 17), d.between(0, 3), 0.5}, 1,
              Stuff(wood, plank % 2));
        for (int side : {-1, 1}) s.box(side < 0 ? -21 : 13, -1, z, 8 - plank, 1, 3, wood);
        continue;
      }
      for (int x = -21; x < 21; ++x)
        s.box(x, -1, z + std::round(x * tilt), 1, 2, 4, Stuff(wood, plank % 2 - (d.chance(0.06) ? 1 : 0)));
      for (int x : {-18, 17}) s.box(x, 1, z + 1 + std::round(x * tilt), 1, 1, 1, Stuff(iron, 2));
    }
  });
  auto steam_wall = [&](Solid& s, bool broken) {
    s.box(-40, -6, 0, 80, 6, 34, Stuff(iron, -1, 0.03));
    for (int z : {6, 15, 24}) s.rod({-40, 0, double(z)}, {40, 0, double(z)}, 2.4, copper);
    for (int x : {-30, -8, 14, 34}) s.rod({double(x), 1, 2}, {double(x), 1, 32}, 2, Stuff(copper, 1));
    gauge(s, -18, 3, 15), gauge(s, 24, 3, 24);
    if (broken)
      s.cut({-30, -8, 1}, {30, 6, 40}, [](double x, double, double z) {
        return std::abs(x) < 22 + std::sin(z * 0.9) * 4 && z > 1 + std::abs(std::sin(x * 0.8)) * 4;
      });
  };
  workshop.build(
      "spr_interact_steamWall", [&](Solid& s) { steam_wall(s, false); }, 12);
  workshop.build(
      "spr_illusionary_steamWallBroken", 2, [&](Solid& s, int frame) { steam_wall(s, frame == 1); }, 12);

  workshop.build(
      "spr_ent_button", 2,
      [&](Solid& s, int frame) {
        s.box(-6, 0, 0, 12, 2, 12, iron), s.box(-3, 2, 3, 6, frame ? 1 : 3, 6, Stuff(blood, 1));
        if (frame) s.box(-1, 3, 5, 2, 1, 2, Stuff::glow(fire, 4));
      },
      6);
  // Map makers count on its size.
  workshop.build(
      "spr_ent_switch", 2,
      [&](Solid& s, int frame) {
        s.box(-5, 0, 0, 10, 3, 16, iron), s.paint(-1, 2, 2, 2, 1, 9, black);
        s.rod({0, 3, 7}, {frame ? 2.5 : -2.5, 5, frame ? 3.0 : 10.0}, 1, Stuff(iron, 2));
        s.ball(frame ? 2.5 : -2.5, 5, frame ? 3 : 10, 1.8, 1.8, 1.8, Stuff(frame ? toxin : blood, 1));
        s.ball(0, 2, 14, 2, 2, 1.6, Stuff::glow(frame ? toxin : blood, 4));
      },
      8);

  // Places of power
  workshop.draw("spr_sigil", 8, 44, 36, 22, 24,
                [](Canvas& c, int frame) { pentagram(c, 22, 24, 20, 10, blood, frame, 8, 14); });
  // Under somebody who can save here.
  workshop.draw("spr_sigil_awake", 8, 44, 36, 22, 24, [](Canvas& c, int frame) {
    c.ellipse(22, 24, 19, 9, blood[3]), c.ellipse(22, 24, 12 + frame % 4, 5 + frame % 4 / 2, blood[4]);
    pentagram(c, 22, 24, 20, 10, fire, frame, 8, 22);
  });
  workshop.draw("spr_cycler_pentaHell", 12, 60, 64, 30, 50,
                [](Canvas& c, int frame) { pentagram(c, 30, 50, 28, 13, blood, frame, 12, 34); });
  workshop.draw("spr_starOfVeins", 1, 400, 216, 200, 116, [](Canvas& c, int) { star_of_veins(c); });
  workshop.draw("spr_cycler_pentaSafe", 12, 60, 64, 30, 50,
                [](Canvas& c, int frame) { pentagram(c, 30, 50, 28, 13, brass, frame, 12, 34); });
  portal(workshop, "spr_portalIn", blood, true);
  portal(workshop, "spr_portalOut", frost, false);
  workshop.draw("spr_endingSpawnL", 11, 40, 48, 20, 42, draw_mourner);
  workshop.build("spr_rave", [&](Solid& s) {  // an old music box with a mirror ball
    s.box(-9, -10, 0, 18, 10, 16, Stuff(magic, -1)), s.paint(-6, -1, 3, 12, 1, 6, black);
    for (int bar = 0; bar < 6; ++bar)
      s.paint(-5 + bar * 2, -1, 3, 1, 1, 2 + bar * 5 % 4, Stuff::glow(bar % 2 ? frost : fire, 4));
    s.ball(0, -5, 22, 5, 5, 5, Stuff(snow, 0, 0.4)), s.rod({0, -5, 15}, {0, -5, 18}, 0.8, iron);
  });
}

}  // namespace world

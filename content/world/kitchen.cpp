// Kitchen, bath and the household's tools.
#include "kit/dice.h"
#include "parts.h"
#include "workshop.h"

namespace world {

using namespace kit;

namespace {

using namespace palette;

// The stove's burners lie where the game puts their lights: 4 left and right of the origin, 13 and 9 above it.
void make_stove(Workshop& workshop) {
  const Ramp enamel = bone_white(), black = ink_ramp();
  constexpr int lift = 9;
  auto body = [&](Solid& s, double door) {
    s.box(-9, -12, 0, 18, 12, 13, enamel);
    s.box(-9, -12, 13, 18, 12, 1, black);
    s.box(-9, -13, 13, 18, 1, 6, enamel);
    for (int x = -7; x < 8; x += 3) s.box(x, 0, 11, 1, 1, 1, black);
    if (door < 0.1) {
      s.paint(-7, -1, 2, 14, 1, 7, black);
      s.paint(-5, -1, 3, 10, 1, 4, Stuff(blood, -1));
      s.box(-6, 0, 9, 12, 1, 1, iron);
    } else {
      s.cut(-7, -10, 2, 14, 11, 7);
      s.box(-7, -11, 2, 14, 1, 7, Stuff(copper, -1));
      s.box(-7, -9, 5, 14, 8, 1, iron);
      Solid lid;
      for (double up = 0; up < 7; ++up) s.box(-7, up * door, 2 + up * (1 - door), 14, 1, 1, black);
    }
  };
  auto burners = [&](Solid& s, int lit, int flame) {
    for (int burner = 0; burner < 4; ++burner) {
      double x = burner % 2 ? 4 : -4, y = burner < 2 ? -8 : -4;
      s.box(x - 2, y - 2, 14, 4, 4, 1, iron);
      s.paint(x - 1, y - 1, 14, 2, 2, 1, black);
      if (burner == lit && flame > 0) burn(s, {x, y, 16}, 2.4, flame * 2, frost);
    }
  };
  workshop.build(
      "spr_cycler_plita", [&](Solid& s) { body(s, 0), burners(s, -1, 0); }, lift);
  workshop.build(
      "spr_cycler_plitaa", 4, [&](Solid& s, int frame) { body(s, frame / 3.0), burners(s, -1, 0); }, lift);
  for (int burner = 0; burner < 4; ++burner)
    workshop.build(
        std::string("spr_cycler_plita") + char('b' + burner), 4,
        [&](Solid& s, int frame) {
          body(s, 0), burners(s, burner, frame);
          s.paint(-7 + burner * 3, 0, 11, 1, 1, 1, Stuff::glow(frost, 3));
        },
        lift);
  workshop.build(
      "spr_cycler_plitaf", 6,
      [&](Solid& s, int frame) {
        body(s, 0), burners(s, -1, 0);
        s.paint(5, 0, 11, 1, 1, 1, Stuff::glow(blood, 4));
        for (int puff = 0; puff < frame; ++puff)
          s.ball(6 - puff * 3, -5 + puff % 2 * 3, 17 + puff % 3 * 2, 1.4, 1.4, 1.4, Stuff(toxin, 1));
      },
      lift);
  workshop.build(
      "spr_cycler_plitag", 9,
      [&](Solid& s, int frame) {
        if (frame == 0) return body(s, 0), burners(s, -1, 0);
        s.box(-9, -12, 0, 18, 12, std::max(6, 13 - frame), Stuff(black, 0, 0.3));
        s.cut({-10, -13, 3}, {10, 1, 16}, [](double x, double y, double z) { return std::hypot(x, y + 5) < z * 0.8; });
        for (int x : {-7, 5}) s.rod({double(x), -4, 6}, {x * 1.6, -2, 11}, 1, iron);
        if (frame < 7)
          for (int tongue = 0; tongue < 5; ++tongue)
            burn(s, {tongue * 4 - 8.0, -3, 7.0 + tongue % 2 * 4}, (7 - frame) * 1.3, frame + tongue * 2);
      },
      lift);
}

void make_bath(Workshop& workshop) {
  const Ramp china = bone_white();
  auto toilet = [&](Solid& s, const Ramp& water, double level) {
    s.box(-6, -12, 8, 12, 5, 12, china);
    s.box(-7, -13, 20, 14, 7, 1, china);
    s.box(-1, -10, 21, 2, 2, 1, brass);
    s.drum(0, -4, 0, 3.5, 6, china, 5.5);
    s.drum(0, -3, 6, 6, 3, china);
    s.cut({-7, -10, 6}, {7, 4, 10}, [](double x, double y, double z) { return z > 6 && std::hypot(x, y + 3) < 4.2; });
    s.drum(0, -3, 6, 4, std::max(0.6, level), Stuff(water, 1));
  };
  workshop.build("spr_interact_toilet", 16, [&](Solid& s, int frame) {
    toilet(s, frost, frame == 0 || frame > 13 ? 1 : frame < 3 ? 2 : 1.5);
    if (frame < 1 || frame > 13) return;
    for (int swirl = 0; swirl < 6; ++swirl) {
      double angle = (frame + swirl * 0.3) * 1.2 + swirl * 2.1, far = 1 + swirl % 3 * 1.1;
      s.box(std::cos(angle) * far - 0.5, -3.5 + std::sin(angle) * far, 7, 1, 1, 1.5, Stuff::glow(snow, 4));
    }
  });
  workshop.build("spr_interact_toiletCursed", 10, [&](Solid& s, int frame) {
    toilet(s, blood, 1 + frame * 0.25);
    if (frame > 2) s.ball(0, -3, 8, 2.5, 2.5, std::min(9, frame) * 0.9, Stuff(blood, -1));
    if (frame > 4)
      for (int x : {-2, 1}) s.box(x, 0, 9 + frame * 0.3, 1, 2, 1, Stuff::glow(brass, 4));
    if (frame > 6)
      for (int drip : {-5, -2, 3}) s.paint(drip, -2, 9 - frame / 2.0, 1, 8, 5, blood);
  });
  auto basin = [&](Solid& s, const Ramp& water, bool full) {
    s.drum(0, -5, 0, 2.5, 9, china, 3);
    s.box(-9, -10, 9, 18, 11, 5, china);
    s.cut(-7, -7, 11, 14, 6, 4);
    s.box(-7, -7, 10, 14, 6, full ? 2 : 1, full ? Stuff(water, 1) : Stuff(china, -1));
    s.rod({0, -9, 14}, {0, -9, 17}, 1, iron), s.rod({0, -9, 17}, {0, -6, 17}, 0.9, iron);
  };
  // 0 dry, 1 to 2 the water comes, 3 to 7 it runs, 8 to 11 it stops
  workshop.build("spr_interact_washbasin", 12, [&](Solid& s, int frame) {
    basin(s, frost, frame > 1 && frame < 10);
    if (frame == 0 || frame > 10) return;
    double from = frame > 7 ? 11 + (11 - frame) : 16, to = frame < 3 ? 16 - frame * 2 : 11;
    s.box(-0.5, -6, std::min(to, from), 1, 1, std::abs(from - to) + 1, Stuff::glow(frost, 4));
    if (frame > 2 && frame < 8)
      for (int drop = 0; drop < 3; ++drop)
        s.box((frame * 3 + drop * 5) % 9 - 4, -6 + drop, 12 + drop % 2, 1, 1, 1, Stuff::glow(snow, 4));
  });
  workshop.build("spr_interact_washCursed", 2, [&](Solid& s, int frame) {
    basin(s, blood, true);
    if (frame == 1)
      s.box(-0.5, -6, 11, 1, 1, 6, Stuff::glow(blood, 3)), s.paint(-5, 0, 7, 1, 1, 5, blood),
          s.paint(3, 0, 9, 1, 1, 3, blood);
  });
}

void aquarium(Solid& s, const Ramp& water) {
  s.box(-14, -9, 0, 28, 9, 10, wood);
  s.box(-15, -10, 10, 30, 11, 1, Stuff(wood, 1));
  s.box(-13, -8, 11, 26, 8, 13, Stuff(water, 0));
  s.paint(-13, -1, 11, 26, 1, 2, earth);
  s.paint(-13, -8, 23, 26, 8, 1, Stuff(water, 1));
  for (int x : {-14, 13}) s.box(x, -8, 11, 1, 9, 14, iron);
  for (int weed : {-9, -7, 8}) s.paint(weed, -1, 13, 1, 1, 4 + std::abs(weed) % 3, Stuff(leaf, 1));
}

// A little fish on the glass, or above the water
void fish(Solid& s, double x, double z, bool left, const Ramp& ramp, bool dead) {
  s.box(x - 2, 0, z, 5, 1, 2, Stuff::glow(ramp, 3));
  s.box(left ? x + 3 : x - 4, 0, z, 2, 1, 3, Stuff::glow(ramp, 2));
  s.box(left ? x - 1 : x + 1, 0, z + 1, 1, 1, 1, Stuff::glow(dead ? bone : ink_ramp(), dead ? 4 : 0));
}

}  // namespace

void make_kitchen_and_bath(Workshop& workshop) {
  const Ramp white = bone_white(), black = ink_ramp(), pine = ramp_of(rgb(0x8a6440));
  make_stove(workshop);
  make_bath(workshop);

  make_cabinet(workshop, "interact_kitchenTumba1", 8, {30, 12, 15, white, 2, 0, iron},
               [&](Solid& s) { s.box(-11, -10, 15, 12, 7, 1, pine), s.box(-8, -7, 16, 6, 1, 1, iron); });
  make_cabinet(workshop, "interact_kitchenTumba2", 8, {22, 12, 15, white, 2, 1, iron},
               [&](Solid& s) { s.drum(-4, -6, 15, 4, 4, iron), s.drum(-4, -6, 19, 1, 1, black); });
  make_cabinet(workshop, "interact_kitchenTumba3", 8, {16, 12, 15, white, 0, 3, iron});
  workshop.build("spr_interact_fridge", 7, [&](Solid& s, int frame) {
    s.box(-9, -11, 1, 18, 11, 33, white);
    s.paint(-9, -1, 23, 18, 1, 1, Stuff(white, -2));
    if (frame == 0) {
      s.box(6, 0, 12, 1, 1, 7, iron), s.box(6, 0, 26, 1, 1, 5, iron);
      s.paint(-5, -1, 15, 3, 1, 3, blood), s.paint(-3, -1, 27, 3, 1, 2, frost);
      return;
    }
    s.cut(-7, -9, 3, 14, 10, 19);
    s.box(-7, -10, 3, 14, 1, 19, Stuff::glow(snow, 4));
    for (int z : {9, 15}) s.box(-7, -9, z, 14, 8, 1, Stuff::glow(snow, 2));
    for (auto [x, z, ramp] :
         {std::tuple{-5, 10, toxin}, {0, 10, blood}, {-4, 16, brass}, {2, 16, copper}, {-3, 4, leaf}, {2, 4, bone}})
      s.box(x, -5, z, 3, 3, 4, Stuff(ramp, 1));
    Solid door;
    door.box(0, -1, 2, 17, 2, 21, white), door.box(14, 1, 12, 1, 1, 7, iron);
    s.add(door, -9, 0, 0, -frame * 18);
  });

  workshop.build("spr_interact_fishSuperMansion", 14, [&](Solid& s, int frame) {
    aquarium(s, frost);
    if (frame < 7)
      fish(s, -8 + frame * 2.6, 15 + frame % 3, false, fire, false);
    else
      fish(s, 9 - (frame - 7) * 2.5, 18 + 12 * std::sin((frame - 6) * 0.42), true, fire, false);
    fish(s, 7 - frame % 7, 17, true, brass, false);
  });
  workshop.build("spr_cycler_fishDead", 8, [&](Solid& s, int frame) {
    aquarium(s, toxin);
    double bob = std::round(std::sin(frame * 0.785));
    fish(s, -5, 20 + bob, false, bone, true), fish(s, 6, 20 - bob, true, bone, true);
  });

  for (bool hell : {false, true})
    workshop.build(hell ? "spr_cycler_bucketWaterHell" : "spr_cycler_bucketWater", [&](Solid& s) {
      s.drum(0, -5, 0, 4, 8, iron, 5.5);
      s.drum(0, -5.6, 7.5, 4.2, 0.6, Stuff(hell ? blood : frost, 1));
      s.rod({-5, -4, 8}, {0, 1, 5}, 0.6, black), s.rod({5, -4, 8}, {0, 1, 5}, 0.6, black);
    });
  workshop.build("spr_cycler_trashCan", [&](Solid& s) {
    s.drum(0, -6, 0, 5, 13, iron, 6);
    for (double angle = 0; angle < 6.2; angle += 0.8)
      s.paint(std::cos(angle) * 5.5 - 0.5, -6 + std::sin(angle) * 5.5 - 0.5, 1, 1, 1, 11, Stuff(iron, -1));
    s.drum(0, -6, 13, 6.5, 1, iron), s.box(-2, -7, 14, 4, 2, 1, black);
  });
  workshop.build("spr_cycler_trashA", [&](Solid& s) {
    s.ball(-4, -5, 4, 7, 5, 5, black), s.ball(5, -4, 3, 5, 4, 4, Stuff(black, 1));
    s.drum(-4, -5, 8, 1.5, 2, black, 2.5);
    s.box(8, -2, 0, 4, 2, 3, Stuff(copper, 0)), s.box(-12, -2, 0, 4, 2, 1, white);
  });
  workshop.build("spr_cycler_sushilka", [&](Solid& s) {
    for (int x : {-16, 15})
      s.rod({double(x), 0, 0}, {double(x), -9, 20}, 0.7, iron),
          s.rod({double(x), -12, 0}, {double(x), -3, 20}, 0.7, iron);
    for (int y : {-9, -6, -3}) s.box(-16, y, 19, 32, 1, 1, iron);
    s.box(-12, -3, 8, 9, 1, 12, Stuff(blood, 1)), s.box(-1, -3, 11, 6, 1, 9, white),
        s.box(7, -3, 6, 6, 1, 14, Stuff(frost, 0)), s.cut(9, -4, 6, 2, 3, 8);
  });
  workshop.build("spr_cycler_korzeena", [&](Solid& s) {
    s.drum(0, -6, 0, 5.5, 12, pine, 7);
    for (int z = 1; z < 12; z += 2) s.paint(-8, -14, z, 16, 16, 1, Stuff(pine, -1));
    s.ball(-2, -6, 12, 4, 4, 2.5, white), s.ball(3, -5, 12, 3, 3, 2, Stuff(frost, 0));
  });
  workshop.build("spr_cycler_metla", [&](Solid& s) {
    s.rod({3, -3, 8}, {-2, -4, 30}, 0.9, wood);
    s.rod({4, -2, 0}, {3, -3, 9}, 4, brass, 1.6), s.paint(0, -8, 8, 8, 10, 1, blood);
  });
  workshop.build("spr_cycler_kocherga", [&](Solid& s) {
    s.rod({-3, -2, 0}, {2, -4, 24}, 0.8, iron), s.rod({-3, -2, 0}, {1, -1, 1}, 0.8, iron);
    s.ball(2, -4, 25, 1.6, 1.6, 1.6, brass);
  });
  workshop.build("spr_cycler_drova", [&](Solid& s) {
    for (auto [x, z] : {std::pair{-9, 3}, {-3, 3}, {3, 3}, {9, 3}, {-6, 8}, {0, 8}, {6, 8}, {-3, 13}, {3, 13}}) {
      s.rod({double(x), -12, double(z)}, {double(x), -1, double(z)}, 3, wood);
      s.paint(
          {x - 4.0, -2, z - 4.0}, {x + 4.0, 3, z + 4.0},
          [=](double px, double y, double pz) { return y > -0.5 && std::hypot(px - x, pz - z) < 2.6; },
          Stuff(brass, 0));
      s.paint(x - 0.5, -1, z - 0.5, 1, 4, 1, Stuff(wood, -1));
    }
  });
  workshop.build("spr_cycler_bankaA", [&](Solid& s) {
    s.drum(0, -3, 0, 3.5, 8, Stuff(toxin, 0)), s.paint(-4, -7, 5, 8, 8, 3, Stuff(frost, 1));
    s.drum(0, -3, 8, 3, 2, brass), s.ball(0, -1, 3, 2, 2, 1.6, bone);
  });
}

}  // namespace world

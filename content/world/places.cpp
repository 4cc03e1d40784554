// What only one place of the journey has: the works, the mine, the theatre, the graveyard and the cathedral.
#include "kit/dice.h"
#include "parts.h"
#include "workshop.h"

namespace world {

using namespace kit;

namespace {

using namespace palette;

// A row of seats as the audience sits in it: from behind, or turned round.
void folding_seats(Solid& s, int count, bool facing_us) {
  const Ramp velvet = ramp_of(rgb(0x6c2a4a));
  const double each = 18, left = -count * each / 2;
  for (int seat = 0; seat < count; ++seat) {
    const double x = left + seat * each;
    const double back = facing_us ? -11 : -3;
    s.box(x + 2, -11, 5, each - 4, 9, 3, Stuff(velvet, facing_us ? 1 : 0));
    s.shape(
        {x + 1, back, 5}, {x + each - 1, back + 3, 22},
        [=](double px, double, double z) {
          const double across = (px - x) / each * 2 - 1;
          return std::abs(across) < 0.9 && z < 21 - 3 * std::pow(std::abs(across), 4);
        },
        Stuff(velvet, facing_us ? 0 : -1), false);
    if (!facing_us) s.paint(x + 5, back + 2, 8, each - 10, 1, 9, velvet);
  }
  for (int side = 0; side <= count; ++side) s.box(left + side * each - 1, -12, 0, 2, 11, 12, iron);
}

void pew(Solid& s, bool facing_us) {
  const Ramp oak = ramp_of(rgb(0x5a4030));
  const double back = facing_us ? -12 : -3;
  s.box(-28, -11, 6, 56, 9, 2, oak);
  s.box(-28, back, 0, 56, 2, 17, Stuff(oak, 0, 0.03));
  s.box(-28, back - 1, 17, 56, 4, 2, Stuff(oak, 1));
  for (double x = -24; x < 24; x += 12) s.paint(x, back + 1, 4, 9, 1, 10, Stuff(oak, -1));
  for (double x : {-30.0, 27.0}) s.box(x, -13, 0, 3, 13, 16, Stuff(oak, 0)), s.ball(x + 1.5, -2, 17, 2, 2, 2, oak);
}

// Five lockers and their name plates.
void lockers(Solid& s, bool one_stands_open) {
  const Ramp grey_green = ramp_of(rgb(0x4c5f58));
  s.box(-35, -9, 0, 70, 9, 36, Stuff(grey_green, 0, 0.02));
  for (int locker = 0; locker < 5; ++locker) {
    const double x = -35 + locker * 14;
    s.paint(x, -1, 0, 1, 1, 36, Stuff(grey_green, -2));
    for (int z : {28, 30, 32}) s.paint(x + 4, -1, z, 7, 1, 1, Stuff(grey_green, -2));
    s.paint(x + 11, -1, 16, 1, 1, 4, Stuff(iron, 2));
    if (locker < 4) s.paint(x + 4, -1, 23, 7, 1, 3, bone_white());  // the fifth has no name
  }
  if (one_stands_open) {
    s.cut(23, -6, 2, 10, 7, 32);
    s.paint(22, -9, 1, 12, 4, 34, ink_ramp());
    s.box(33, 0, 1, 1, 8, 34, grey_green);
  }
}

void mine_post(Solid& s) {
  s.box(-4, -6, 0, 8, 5, 46, Stuff(wood, 0, 0.06));
  s.box(-14, -6, 46, 28, 5, 6, Stuff(wood, 0, 0.06));
  for (int side : {-1, 1}) s.rod({side * 3.0, -4, 34}, {side * 11.0, -4, 45}, 1.5, Stuff(wood, -1));
  s.paint(-4, -2, 30, 8, 1, 2, iron);
  for (int stone_at : {-6, 4}) s.ball(stone_at, -1, 1, 3, 2, 2, earth);
}

// White stone, smooth in front: there is room for a name.
void tombstone(Solid& s, int kind) {
  const Ramp marble{{rgb(0x4a5268), rgb(0x7e879c), rgb(0xaab2c0), rgb(0xd2d7dc), rgb(0xf2f2ec)}};
  s.box(-13, -7, 0, 26, 7, 3, Stuff(marble, -1, 0.05));
  const double high = kind == 2 ? 17 : 24;
  s.shape(
      {-11, -5, 3}, {11, -1, high + 4},
      [=](double x, double, double z) {
        if (kind == 1) return std::abs(x) < 10 && z < high - std::max(0.0, std::abs(x) - 4) * 0.8;
        if (kind == 2) return std::abs(x) < 10 && z < high + std::sin(x * 0.9) * 1.6 + x * 0.35;
        return std::abs(x) < 10 && (z < high - 8 || std::hypot(x, (z - high + 8) * 0.9) < 10);
      },
      Stuff(marble, 0, 0.02), false);
  for (int line : {7, 16}) s.paint(-8, -5, line, 16, 5, 1, Stuff(marble, -2));
  if (kind == 3)
    for (int letter : {-6, -3, 0, 3, 5}) s.paint(letter, -5, 10, letter == 0 ? 1 : 2, 5, 4, Stuff(marble, -2));
  Dice dice("tombstone" + std::to_string(kind));
  for (int tuft = 0; tuft < 6; ++tuft) s.box(dice.whole(-13, 11), 0, 0, 1, 1, dice.whole(1, 3), leaf);
}

void boiler(Solid& s, bool burning) {
  s.box(-24, -22, 0, 48, 22, 6, Stuff(stone, -1, 0.05));
  s.drum(0, -11, 6, 20, 44, Stuff(iron, 0, 0.03)), s.ball(0, -11, 50, 20, 14, 7, iron);
  for (int z : {10, 28, 46}) s.drum(0, -11, z, 20.7, 2, Stuff(copper, 0));
  s.rod({12, -14, 50}, {12, -14, 74}, 4, copper), s.rod({-12, -14, 50}, {-12, -14, 64}, 3, Stuff(copper, -1));
  s.box(-8, 8, 10, 16, 2, 13, ink_ramp()), s.paint(-7, 9, 11, 14, 1, 11, burning ? Stuff::glow(fire, 2) : Stuff(ink_ramp()));
  if (burning)
    for (int bar = -5; bar < 7; bar += 3) s.paint(bar, 9, 11, 1, 1, 5 + (bar + 5) % 4, Stuff::glow(fire, 4));
  for (int bar = -6; bar < 8; bar += 4) s.box(bar, 10, 11, 1, 1, 11, iron);
  s.box(-2, 8, 34, 5, 2, 5, brass), s.box(-1, 10, 35, 3, 1, 3, Stuff::glow(bone, 4));
}

// A machine that lies on its side as long as three people.
void turbine(Solid& s, bool runs) {
  const Ramp steel = ramp_of(rgb(0x4a5364));
  s.box(-52, -24, 0, 104, 24, 7, Stuff(stone, -1, 0.04));
  s.rod({-40, -12, 20}, {30, -12, 20}, 14, steel), s.rod({30, -12, 20}, {46, -12, 20}, 9, copper);
  for (int x : {-38, -20, -2, 16})
    s.shape(
        {double(x), -30, 2}, {x + 4.0, 6, 38},
        [](double, double y, double z) { return std::hypot(y + 12, z - 20) < 15.6; }, Stuff(copper, -1), true);
  for (int x = -32; x < 28; x += 6) s.paint(x, -2, 18, 3, 6, 3, runs ? Stuff::glow(fire, 3) : Stuff(ink_ramp()));
  s.rod({-46, -12, 20}, {-40, -12, 20}, 7, brass);
  s.rod({8, -16, 34}, {8, -16, 52}, 4, copper), s.rod({8, -16, 52}, {30, -16, 52}, 4, copper);
}

void tank(Solid& s) {
  s.drum(0, -20, 0, 26, 30, Stuff(iron, 0, 0.03));
  for (int z : {2, 15, 28}) s.drum(0, -20, z, 26.8, 2, Stuff(iron, 1));
  s.drum(0, -20, 30, 22, 2, Stuff(iron, -1));
  s.box(-3, 5, 4, 7, 2, 22, brass);
  for (int step = 5; step < 26; step += 4) s.box(-3, 7, step, 7, 1, 1, Stuff(brass, -1));
}

// The cage that goes up; whoever leaves steps in from the front.
void lift_cage(Solid& s) {
  for (double x : {-34.0, 31.0})
    for (double y : {-26.0, -3.0}) s.box(x, y, 0, 3, 3, 58, Stuff(iron, 1));
  s.box(-36, -28, 58, 72, 30, 5, Stuff(iron, -1, 0.04)), s.box(-36, 1, 58, 72, 1, 5, brass);
  for (int x = -30; x < 31; x += 6) s.box(x, -26, 0, 1, 1, 58, iron);
  for (int z : {18, 38}) s.box(-32, -26, z, 64, 1, 1, iron);
  s.rod({0, -14, 63}, {0, -14, 92}, 1.5, iron), s.drum(0, -14, 62, 6, 4, copper);
  s.box(-5, 2, 53, 10, 1, 5, Stuff::glow(fire, 3));
}

void bell(Solid& s) {
  for (double x : {-22.0, 19.0}) s.box(x, -12, 0, 4, 12, 52, Stuff(wood, 0, 0.04));
  s.box(-26, -13, 52, 52, 8, 5, wood);
  s.shape(
      {-15, -24, 16}, {15, 6, 48},
      [](double x, double y, double z) {
        const double up = (z - 16) / 32;  // a sharp lip, a long waist, a round shoulder
        const double wide = up < 0.09   ? 15.5
                            : up < 0.3  ? 14 - (up - 0.09) * 16
                            : up < 0.75 ? 10.6 - (up - 0.3) * 4
                                        : 8.8 * std::sqrt(std::max(0.0, 1 - std::pow((up - 0.75) / 0.27, 2)));
        return std::hypot(x, (y + 9) / 0.4) < wide;
      },
      brass, true);
  for (double band : {21.0, 24.0, 39.0})  // cast rings
    s.paint(
        {-15, -24, band}, {15, 6, band + 1}, [](double, double, double) { return true; }, Stuff(brass, -1));
  s.ball(0, -7, 14, 3, 3, 3, iron), s.rod({0, -9, 46}, {0, -9, 53}, 2, iron);
  // The rope runs over the beam and down to the floor. Where it is pulled it is bound with cloth.
  s.rod({-15, 1, 3}, {-15, 1, 56}, 1, Stuff(bone, -1));
  s.rod({-15, 1, 10}, {-15, 1, 21}, 2, blood), s.ball(-15, 1, 4, 2, 2, 2, bone);
}

void altar(Solid& s) {
  s.box(-34, -16, 0, 68, 16, 4, Stuff(stone, 0, 0.05)), s.box(-30, -14, 4, 60, 13, 13, Stuff(stone, 1, 0.04));
  s.box(-32, -15, 17, 64, 15, 2, Stuff(bone, 0));
  s.box(-9, -15, 19, 18, 15, 1, Stuff(blood, 0)), s.box(-9, 0, 7, 18, 1, 13, Stuff(blood, -1));
  s.box(-1, -9, 20, 3, 2, 17, brass), s.box(-5, -9, 30, 11, 2, 3, brass);
}

// Gold pipes up into the dark, and the keys before them.
void organ(Solid& s) {
  const Ramp oak = ramp_of(rgb(0x4a3028));
  s.box(-78, -22, 0, 156, 22, 20, Stuff(oak, 0, 0.03)), s.box(-80, -23, 20, 160, 24, 3, Stuff(oak, 1));
  for (int panel = -72; panel < 70; panel += 18) s.paint(panel, -1, 4, 13, 1, 12, Stuff(oak, -1));
  for (int pipe = -11; pipe <= 11; ++pipe) {
    const int towards_edge = std::abs(pipe);
    const double high = 84 - towards_edge * 2.5 - (towards_edge % 4) * 9;
    s.drum(pipe * 6.6, -12, 23, 3, high, Stuff(brass, pipe % 2 == 0 ? 1 : 0));
    s.paint(pipe * 6.6 - 1, -10, 27, 3, 2, 4, ink_ramp());
  }
  for (double x : {-80.0, 76.0}) s.box(x, -22, 23, 4, 20, 58, Stuff(oak, 1)), s.ball(x + 2, -12, 84, 4, 4, 4, brass);
  s.box(-20, 0, 0, 40, 9, 14, Stuff(oak, 1));
  s.box(-18, 3, 14, 36, 6, 2, Stuff(bone, 1)), s.box(-18, 1, 17, 36, 3, 2, Stuff(bone, 0));
  for (int key = -17; key < 17; key += 3) s.paint(key, 4, 15, 1, 3, 1, ink_ramp());
}

}  // namespace

void make_places(Workshop& workshop) {
  workshop.build("spr_cycler_seats", 2, [](Solid& s, int turned) { folding_seats(s, 4, turned == 1); });
  workshop.build("spr_cycler_pew", 2, [](Solid& s, int turned) { pew(s, turned == 1); });
  workshop.build("spr_cycler_lockers", 2, [](Solid& s, int open) { lockers(s, open == 1); });
  workshop.build("spr_cycler_tombstone", 4, tombstone);
  workshop.build("spr_cycler_boiler", 2, [](Solid& s, int cold) { boiler(s, cold == 0); });
  workshop.build("spr_cycler_turbine", 2, [](Solid& s, int halted) { turbine(s, halted == 0); });
  workshop.build("spr_cycler_minePost", mine_post);
  workshop.build("spr_cycler_tank", tank);
  workshop.build("spr_cycler_liftCage", lift_cage);
  workshop.build("spr_cycler_bell", bell);
  workshop.build("spr_cycler_altar", altar);
  workshop.build("spr_cycler_organ", organ);
}

}  // namespace world

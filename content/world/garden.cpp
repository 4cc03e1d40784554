// What grows and stands outdoors.
#include "kit/dice.h"
#include "parts.h"
#include "workshop.h"

namespace world {

using namespace kit;

namespace {

using namespace palette;

// A crown of leaves: many small tufts, lighter toward the light.
void foliage(Solid& s, Spot at, double rx, double ry, double rz, const Ramp& ramp, Dice& dice, double tuft = 2.2) {
  // The number of tufts grows with the crown's face and falls as tufts get bigger: a crown of 12
  // by 8 with tufts of 2.2 gets 66. The added 4 keeps a tiny crown from being bare.
  int count = int(rx * rz * 0.9 / tuft * 1.6) + 4;
  // A dark core at 0.8 of the size fills the gaps between the tufts, whose centres lie just
  // outside it at 0.85.
  s.ball(at.x, at.y, at.z, rx * 0.8, ry * 0.8, rz * 0.8, Stuff(ramp, -1));
  for (; count > 0; --count) {
    // Drawing the height evenly and deriving the ring's radius from it spreads points evenly over
    // a sphere, without crowding at the poles. `up` stays within -1 and 1, which keeps the root
    // real.
    double angle = dice.between(0, 6.283), up = dice.between(-1, 1), flat = std::sqrt(1 - up * up);
    double x = std::cos(angle) * flat, y = std::sin(angle) * flat;
    // The light comes from the upper left. At a height of 0.3 a tuft at x -0.6 scores 0.6 and is
    // light, while one at x 0.6 scores 0 and stays plain. Tufts below -0.4 that miss the light are
    // dark.
    int shade = up - x * 0.5 > 0.5 ? 1 : up < -0.4 ? -1 : 0;
    s.ball(at.x + x * rx * 0.85, at.y + y * ry * 0.85, at.z + up * rz * 0.85, dice.between(0.7, 1.1) * tuft, tuft,
           dice.between(0.6, 0.9) * tuft, Stuff(ramp, shade));
  }
}

void branch(Solid& s, Spot from, double angle, double length, double radius, int forks, const Ramp& ramp, Dice& dice,
            std::vector<Spot>* tips = nullptr) {
  // The angle is measured from straight up, positive toward +x, so the tree spreads across the
  // picture while its depth wanders by only 1.5 a branch.
  Spot to{from.x + std::sin(angle) * length, from.y + dice.between(-1.5, 1.5), from.z + std::cos(angle) * length};
  Spot bend{(from.x + to.x) / 2 + dice.between(-2, 2), (from.y + to.y) / 2, (from.z + to.z) / 2};
  // Two rods meeting at a shifted midpoint make the branch crooked. The first ends at the radius
  // with which the second starts, so the joint has no step, and 0.6 is the least thickness for
  // twigs.
  s.rod(from, bend, radius, ramp, radius * 0.85);
  s.rod(bend, to, radius * 0.85, ramp, std::max(0.6, radius * 0.65));
  // `forks` counts down to zero, and only these last branches report their ends, in the order in
  // which they are grown.
  if (forks == 0) {
    if (tips) tips->push_back(to);
    return;
  }
  // Two children, or sometimes three while more than one level remains. The condition is tested
  // anew before each pass, so only the roll at fork 2 decides on the third child, though the
  // earlier ones also advance the dice. Even forks lean left and odd ones right, and the limit of
  // 1.7 radians lets a branch droop just below the horizontal.
  for (int fork = 0; fork < 2 + (forks > 1 && dice.chance(0.5)); ++fork)
    branch(s, to, std::clamp(angle + dice.between(0.25, 0.8) * (fork % 2 ? 1 : -1), -1.7, 1.7),
           length * dice.between(0.55, 0.8), std::max(0.6, radius * 0.62), forks - 1, ramp, dice, tips);
}

void roots(Solid& s, double reach, const Ramp& ramp) {
  // The comma joins the long root and the short one into a single statement, so both belong to the
  // loop and appear on both sides.
  for (int side : {-1, 1})
    s.rod({0, -4, 3}, {side * reach, -3, 0.5}, 2, ramp, 0.8),
        s.rod({0, -4, 3}, {side * reach * 0.5, 0, 0.5}, 1.6, ramp, 0.7);
}

void dead_tree(Solid& s, const std::string& name, double high, bool webs) {
  Dice dice(name);
  std::vector<Spot> tips;
  const Ramp bark = ramp_of(rgb(0x443a40));
  roots(s, 8, bark);
  // Three levels of forks yield at least 2 x 2 x 2 = 8 tips, which the webs below count on when
  // they take tips[1].
  branch(s, {0, -4, 0}, dice.between(-0.15, 0.15), high * 0.38, 3.8, 3, bark, dice, &tips);
  s.ball(0.5, -1, high * 0.24, 1.6, 2, 2.6, ink_ramp());
  if (!webs) return;
  // Each web hangs between a tip and the third one after it. Eight tips give the pairs 0-3, 2-5
  // and 4-7. Written as i + 3 < size, the test cannot wrap below zero as an unsigned size - 3
  // could.
  for (std::size_t i = 0; i + 3 < tips.size(); i += 2)
    for (int strand = 0; strand < 3; ++strand) {
      Spot a = tips[i], b = tips[i + 3];
      // The strands sink by 2 at one end and by 3 at the other, so they fan out instead of running
      // parallel.
      s.rod({a.x, a.y, a.z - strand * 2}, {b.x, b.y, b.z - strand * 3 - 2}, 0.45, Stuff(snow, -1));
    }
  // A single thread drops 14 from the second tip and comes forward to y -2, where the dark body
  // hangs at its end.
  s.rod(tips[1], {tips[1].x, -2, tips[1].z - 14}, 0.45, Stuff(snow, -1));
  s.ball(tips[1].x, -2, tips[1].z - 15, 2, 1.6, 2, ink_ramp());
}

// Fir trees in storeys of jagged skirts.
void fir(Solid& s, double high, double radius, const Ramp& ramp, bool snowed, std::string_view name) {
  Dice dice(name);
  s.drum(0, -5, 0, 2.4, high * 0.2, wood);
  int storeys = std::max(3, int(high / 12));
  for (int storey = 0; storey < storeys; ++storey) {
    // A skirt is 1.25 shares of the height tall but the next begins only 0.8 of a share higher, so
    // they overlap and hide the trunk. At a height of 76 there are 6 storeys, about 10.1 apart and
    // 15.8 tall, and the last ends near 75.6, just where the big tree's star is set.
    double share = double(storey) / storeys, low = high * (0.12 + 0.8 * share), wide = radius * (1 - share * 0.82),
           tall = high * 1.25 / storeys;
    // Each storey has its own phase, so the jags of one skirt don't line up with those of the
    // next.
    double phase = dice.between(0, 6);
    auto skirt = [=](double x, double y, double z, double grow) {
      // The skirt is a cone around the trunk's axis at y -5 with nine jags that vary its radius by
      // 16 percent. Multiplying the depth by 1.5 makes it two thirds as deep as it is wide, and
      // the 0.6 keeps a little body at the very tip.
      double angle = std::atan2(y + 5, x), jag = 1 + 0.16 * std::sin(angle * 9 + phase);
      double here = wide * grow * (1 - (z - low) / tall) * jag + 0.6;
      return z >= low && z <= low + tall && std::hypot(x, (y + 5) * 1.5) < here;
    };
    s.shape(
        {-wide - 4, -wide - 9, low}, {wide + 4, wide, low + tall},
        [&](double x, double y, double z) { return skirt(x, y, z, 1); }, Stuff(ramp, 0, 0.18), true);
    if (snowed)
      s.paint(
          {-wide - 4, -wide - 9, low}, {wide + 4, wide, low + tall},
          [&](double x, double y, double z) {
            // Snow lies only near the rim: a point takes it when the same point moved outward and
            // up by 2.4 falls outside the skirt. The upper part of each storey is left green, and
            // the noise breaks the rest into patches.
            return z > low + 1 && z < low + tall * 0.62 && !skirt(x * 1.2, y, z + 2.4, 1) &&
                   kit::noise(x / 4 + 50, z / 3, std::uint64_t(storey)) > 0.4;
          },
          Stuff(snow, 0));
  }
}

void bauble(Solid& s, double x, double y, double z, const Ramp& ramp) {
  s.ball(x, y, z, 1.6, 1.4, 1.6, Stuff(ramp, 1));
}

void gravestone(Solid& s, int kind) {
  Dice dice(std::string("grave") + char('a' + kind));
  // Material, height and shape come from different remainders of `kind`. Kind 7, for example, is a
  // cross (7 % 6 = 1) of bone (7 % 4 = 3), with a `high` of 17 (7 % 3 = 1).
  const Ramp& ramp = kind % 4 == 3 ? bone : stone;
  s.box(-8, -5, 0, 16, 5, 2, Stuff(ramp, -1, 0.1));
  double high = 14 + kind % 3 * 3;
  switch (kind % 6) {
    case 0:
    // The two round kinds differ in height, since 0 % 3 gives 14 and 5 % 3 gives 20. The sides are
    // straight up to high - 4, and from there a half circle of radius 6 closes the top at high +
    // 2.
    case 5:  // round headstone
      s.shape(
          {-6, -4, 2}, {6, -1, high + 6},
          [=](double x, double y, double z) {
            return y > -4 && y < -1 && std::abs(x) < 6 && z > 2 && (z < high - 4 || std::hypot(x, z - high + 4) < 6);
          },
          Stuff(ramp, 0, 0.08), false);
      break;
    case 1:  // cross
      s.box(-2, -4, 2, 4, 3, high + 3, Stuff(ramp, 0, 0.08));
      s.box(-6, -4, high - 4, 12, 3, 4, Stuff(ramp, 0, 0.08));
      break;
    case 2:  // slab, leaning
      // One-unit slices, each shifted by 0.15, make the lean. At a height of 20 the topmost is
      // 2.85 to the right of the lowest.
      for (int z = 0; z < int(high); ++z) s.box(-5 + z * 0.15, -4, 2 + z, 10, 3, 1, Stuff(ramp, 0, 0.08));
      break;
    case 3:  // obelisk
      for (int z = 0; z < int(high) + 6; ++z) {
        // The half width shrinks by 0.13 a slice. Over the 20 slices of this kind it goes from 4
        // to about 1.5, so it stays positive. A much taller one would need a gentler taper.
        double half = 4 - z * 0.13;
        s.box(-half, -4, 2 + z, half * 2, 3, 1, Stuff(ramp, 0, 0.06));
      }
      break;
    case 4:  // broken
      s.box(-6, -4, 2, 12, 3, 9, Stuff(ramp, 0, 0.1));
      // The cut follows a wavy line that climbs from about 6 at the left edge to a little over 10
      // at the right, and its region is larger than the stone so that no thin shell remains. The
      // small block beside it is the fallen piece.
      s.cut({-7, -5, 6}, {7, 0, 14},
            [](double x, double, double z) { return z > 8 + std::sin(x * 1.1) * 2 + x * 0.3; });
      s.box(6, 0, 0, 5, 3, 3, Stuff(ramp, -1));
      break;
  }
  // The cross and the broken stone have no flat face at these heights, so they get no lines. On
  // the others y -2 is the front layer of the stone.
  if (kind % 6 != 1 && kind % 6 != 4) {
    for (double z : {high - 5, high - 7, high - 9}) s.paint(-3, -2, z, dice.whole(4, 6), 1, 1, Stuff(ramp, -2));
  }
  if (kind % 3 == 0)
    for (int moss = 0; moss < 9; ++moss) s.paint(dice.whole(-7, 5), -6, dice.whole(0, 6), 2, 7, 1, leaf);
  // Being kind 11, it is also a tall round headstone of bone, and the candle and flowers stand in
  // front of its base at y 0 and beyond.
  if (kind == 11) {  // the one that is remembered: a candle and flowers
    s.box(-4, 0, 0, 2, 2, 3, bone), burn(s, {-3, 1, 5}, 1.6, 0);
    for (int flower : {2, 4, 6}) s.box(flower, 1, 0, 1, 1, 2, leaf), s.box(flower, 1, 2, 1, 1, 1, Stuff(blood, 2));
  }
}

void fence(Solid& s, double from, double to, bool sideways) {
  for (double at = from; at < to; at += 4) {
    // `from` and `to` run along y when the fence is sideways and along x otherwise, and the other
    // coordinate is fixed. The end is not included: -15 to 16 gives eight posts, the last at 13.
    double x = sideways ? -1 : at, y = sideways ? at : -2;
    s.box(x, y, 0, 1, 1, 16, Stuff(iron, 0)), s.box(x, y, 16, 1, 1, 2, Stuff(iron, 2));
  }
  for (int z : {3, 12})
    sideways ? s.box(-1, from, z, 1, to - from, 1, iron) : s.box(from, -2, z, to - from, 1, 1, iron);
}

}  // namespace

void make_garden(Workshop& workshop) {
  const Ramp white = bone_white(), black = ink_ramp();
  // The name without its prefix seeds the dice, so each plant has its own run of numbers and
  // renaming one changes its shape. The dice are made inside the model, which therefore starts
  // from the same state each time it is run.
  auto plant = [&](const std::string& name, const std::function<void(Solid&, Dice&)>& model) {
    workshop.build("spr_" + name, [&](Solid& s) {
      Dice dice(name);
      model(s, dice);
    });
  };

  // The game composes a tree of one trunk and nine clusters of leaves. The branches of each trunk reach for
  // the places where it puts them, told from the trunk's foot.
  constexpr int clusters[4][9][2] = {
      {{13, 15}, {22, 9}, {34, 6}, {47, 10}, {23, 15}, {38, 16}, {49, 17}, {27, 20}, {40, 21}},
      {{18, 12}, {25, 5}, {38, 5}, {45, 9}, {24, 14}, {31, 12}, {42, 13}, {28, 18}, {40, 17}},
      {{5, 5}, {18, 3}, {14, 10}, {27, 7}, {37, 5}, {54, 10}, {47, 16}, {58, 16}, {25, 15}},
      {{19, 10}, {26, 5}, {38, 7}, {19, 4}, {28, 13}, {42, 11}, {19, 17}, {34, 17}, {44, 26}}};
  workshop.build("spr_tree", 4, [&](Solid& s, int frame) {
    roots(s, 8, wood);
    // The decimal points matter here and in the branch ends below: inside braces a variable int
    // may not turn into a double silently, so the sums have to be doubles already.
    Spot fork{frame == 2 ? -2.0 : 1.0 - frame % 2 * 2, -4, 17};
    s.rod({0, -4, 0}, fork, 4, wood, 3);
    // Turns a place in the picture, counted from the left and downward, into one in the model,
    // with x from the middle and z upward. The pair {13, 15} becomes x -19, z 27.
    for (auto [dx, dy] : clusters[frame]) s.rod(fork, {dx - 32.0, -4, 48.0 - dy - 6}, 1.8, wood, 0.8);
    s.ball(0, -1, 10, 1.4, 1.5, 2, Stuff(wood, -2));
  });
  for (bool winter : {false, true})
    workshop.draw(winter ? "spr_leaves_winter" : "spr_leaves", 4, 34, 30, [&](Canvas& canvas, int frame) {
      Solid s;
      // Summer and winter use the same dice name, so a cluster keeps its tufts through the seasons
      // and the winter one only gains snow on its upper half.
      Dice dice("cluster" + std::to_string(frame));
      foliage(s, {0, 0, 16}, 12 + frame % 2, 4, 9 + frame / 2, leaf, dice, 2.4);
      if (winter)
        s.paint(
            {-20, -20, 0}, {20, 20, 40}, [](double x, double, double z) { return z > 17 + std::sin(x) * 2; }, snow);
      canvas.draw(s.picture(34, 30, 17, 31), 0, 0);
    });

  for (char kind = 'A'; kind <= 'D'; ++kind)
    plant(std::string("cycler_treeScary") + kind,
          [kind](Solid& s, Dice&) { dead_tree(s, std::string("scary") + kind, 56 + kind % 3 * 8, false); });
  for (char kind = 'A'; kind <= 'B'; ++kind)
    plant(std::string("cycler_treeWeb") + kind,
          [kind](Solid& s, Dice&) { dead_tree(s, std::string("web") + kind, 60, true); });
  for (char kind = 'A'; kind <= 'E'; ++kind)
    plant(std::string("cycler_snowTree") + kind, [kind](Solid& s, Dice&) {
      fir(s, 44 + (kind - 'A') * 8, 15 + (kind - 'A') * 1.6, leaf, true, std::string("fir") + kind);
    });
  plant("cycler_christmastree_big", [&](Solid& s, Dice&) {
    fir(s, 76, 30, leaf, false, "bigtree");
    const Ramp* colors[] = {&blood, &brass, &frost, &magic, &fire};
    for (int ball = 0; ball < 26; ++ball) {
      // Steps of 2.4 radians, close to the golden angle, wind the baubles round the tree without
      // letting them line up in columns. The radius shrinks from about 27.5 to 2.5 on the way up,
      // like the tree itself.
      double up = (ball + 0.5) / 26, half = 26 * (1 - up) + 2, x = half * std::cos(ball * 2.4);
      // The positive root puts every bauble on the front half of the flattened cone. The max
      // guards against a tiny negative value from rounding when x equals the radius.
      bauble(s, x, -5 + std::sqrt(std::max(0.0, half * half - x * x)) * 0.68 + 2, 10 + up * 60, *colors[ball % 5]);
    }
    for (int ray = 0; ray < 5; ++ray)
      s.rod({3, -4, 76}, {3 + 5 * std::sin(ray * 1.257), -4, 76 + 5 * std::cos(ray * 1.257)}, 1.5,
            Stuff::glow(brass, 4), 0.6);
  });
  plant("cycler_christmastree_small", [&](Solid& s, Dice&) {
    // The fir starts at z 0 as well, so the pot swallows the foot of its trunk, which is 7.2 high
    // against the pot's 5.
    s.drum(0, -5, 0, 5, 5, copper, 6);
    fir(s, 36, 12, leaf, false, "smalltree");
    for (int ball = 0; ball < 9; ++ball)
      bauble(s, (8 - ball * 0.7) * std::cos(ball * 2.4), 0, 9 + ball * 2.5, ball % 2 ? blood : brass);
    s.ball(0, -4, 38, 2, 1.5, 2, Stuff::glow(brass, 4));
  });
  plant("cycler_nightmareTree", [&](Solid& s, Dice&) {
    fir(s, 68, 24, flesh, false, "nightmare");
    for (int eye = 0; eye < 10; ++eye) {
      double x = (17 - eye * 1.3) * std::cos(eye * 2.4), z = 14 + eye * 5.2;
      // The pupil starts just inside the white's front and stands out of it by 0.4. Both move back
      // by 0.4 an eye, as the tree narrows upward.
      s.ball(x, 1 - eye * 0.4, z, 2.2, 2, 2, white),
          s.box(x - 0.5, 2.4 - eye * 0.4, z - 0.5, 1, 1, 1, Stuff::glow(blood, 3));
    }
    s.ball(0, -4, 70, 3.5, 2.5, 4, bone), s.box(-2, -2, 70, 1, 1, 2, black), s.box(1, -2, 70, 1, 1, 2, black);
  });

  plant("cycler_bushA", [](Solid& s, Dice& d) {
    foliage(s, {0, -7, 8}, 12, 6, 8, leaf, d);
    for (int berry = 0; berry < 7; ++berry)
      s.box(d.whole(-9, 8), d.whole(-1, 1), d.whole(4, 12), 1, 1, 1, Stuff::glow(blood, 3));
  });
  plant("cycler_bushB", [](Solid& s, Dice& d) {
    foliage(s, {-5, -7, 7}, 9, 6, 7, leaf, d), foliage(s, {8, -6, 6}, 7, 5, 6, leaf, d);
  });
  plant("illusionary_bushLittleA", [](Solid& s, Dice& d) { foliage(s, {0, -4, 4}, 6, 4, 4, leaf, d, 1.6); });
  plant("illusionary_bushLittleB", [](Solid& s, Dice& d) {
    for (int blade = 0; blade < 11; ++blade)
      s.rod({d.between(-4, 4), d.between(-4, 0), 0}, {d.between(-7, 7), d.between(-4, 0), d.between(5, 10)}, 0.8,
            Stuff(leaf, blade % 2), 0.5);
  });
  // A tangle of canes on the ground, all thorns as pale as teeth, and berries like drops of blood.
  plant("thorns", [](Solid& s, Dice& d) {
    const Ramp cane = ramp_of(rgb(0x7a6a5c));
    for (int arch = 0; arch < 8; ++arch) {
      Spot from{d.between(-15, 2), d.between(-9, 0), 0}, to{from.x + d.between(8, 14), d.between(-9, 0), 0};
      Spot top{(from.x + to.x) / 2, (from.y + to.y) / 2, d.between(3, 6)};
      s.rod(from, top, 0.7, Stuff(cane, arch % 2)), s.rod(top, to, 0.7, Stuff(cane, arch % 2));
      // Thorns 1 and 2 sit on the rising half of the cane and 3 and 4 on the falling half, at 0.4
      // and 0.8 of its length. Thorn 3 is thus 40 percent of the way from the top to the far end.
      for (int thorn = 1; thorn < 5; ++thorn) {
        const Spot &a = thorn < 3 ? from : top, &b = thorn < 3 ? top : to;
        const double along = thorn % 2 ? 0.4 : 0.8;
        const Spot root{a.x + (b.x - a.x) * along, a.y + (b.y - a.y) * along, a.z + (b.z - a.z) * along};
        s.rod(root, {root.x + d.between(-2, 2), root.y + 1, root.z + 3}, 0.5, Stuff::glow(bone, 4));
      }
      s.ball(top.x, top.y + 1, top.z, 1.3, 1.3, 1.3, Stuff::glow(blood, 3));
    }
  });
  for (bool second : {false, true})
    plant(second ? "illusionary_smallLeavesB" : "illusionary_smallLeavesA", [second](Solid& s, Dice& d) {
      for (int fallen = 0; fallen < 14; ++fallen) {
        // Each leaf is made around the origin in its own solid, so that it turns about itself in
        // steps of 45 degrees before it is dropped in place.
        Solid one;
        one.box(-1, -1, 0, 3, 2, 1, Stuff(second ? copper : fallen % 3 ? earth : brass, fallen % 2 - 1));
        s.add(one, d.whole(-11, 11), d.whole(-10, 0), 0, d.whole(0, 3) * 45);
      }
    });

  // The wall widens from 0.7 of the radius to the full radius under the rim. The soil fills z 9 to
  // 10.4, so stems that start at z 10 are rooted in it.
  auto pot = [](Solid& s, const Ramp& ramp, double radius) {
    s.drum(0, -6, 0, radius * 0.7, 8, ramp, radius), s.drum(0, -6, 8, radius + 0.6, 2, ramp),
        s.drum(0, -6, 9, radius - 1, 1.4, earth);
  };
  // What is green in a clay pot can be eaten, so this one has dried up in an urn.
  plant("cycler_bigPlantA", [&](Solid& s, Dice& d) {
    pot(s, stone, 6);
    for (int stem = 0; stem < 9; ++stem) {
      const Spot bend{d.between(-4.5, 6), -6 + d.between(-3, 4), d.between(20, 29)};
      s.rod({0, -6, 10}, bend, 0.8, Stuff(wood, stem % 2));
      s.rod(bend, {bend.x * 1.7, bend.y, bend.z - d.between(3, 8)}, 1.1, Stuff(earth, 1 + stem % 2), 0.5);
    }
  });
  plant("cycler_bigPlantC", [&](Solid& s, Dice& d) {  // a tangerine tree
    pot(s, frost, 6);
    s.rod({0, -6, 10}, {0, -6, 20}, 1.4, wood), foliage(s, {0, -6, 27}, 9, 6, 8, leaf, d, 2);
    // The fruit hangs at y 0, on the front of a crown that reaches from -12 to 0.
    for (auto [x, z] : {std::pair{-5, 24}, {1, 29}, {5, 25}, {-2, 33}, {2, 22}})
      s.ball(x, 0, z, 1.8, 1.6, 1.8, Stuff(fire, 0));
  });
  plant("cycler_bigPlantD", [&](Solid& s, Dice&) {  // a palm
    pot(s, white, 6);
    s.rod({0, -6, 10}, {1, -6, 24}, 1.6, wood);
    for (int frond = 0; frond < 9; ++frond) {
      // Nine fronds at 0.7 radians make 6.3, almost exactly one full turn. Each rises to 30 and
      // then falls to 23, below the point at 24 where it left the trunk.
      double a = frond * 0.7;
      Spot bend{1 + std::cos(a) * 6, -6 + std::sin(a) * 5, 30};
      s.rod({1, -6, 24}, bend, 0.9, leaf),
          s.rod(bend, {1 + std::cos(a) * 12, -6 + std::sin(a) * 9, 23}, 1.4, Stuff(leaf, 1), 0.5);
    }
  });
  plant("cycler_bigVase", [&](Solid& s, Dice&) {
    // The profile is a stack of drums, each starting at the height where the last one ends: out to
    // 8, in to 4, then a neck flaring to 5.5. The painted bands are wider than the belly, so they
    // go all the way round.
    s.drum(0, -6, 0, 4, 2, frost), s.drum(0, -6, 2, 4, 9, white, 8), s.drum(0, -6, 11, 8, 5, white, 4),
        s.drum(0, -6, 16, 3.5, 5, white, 5.5);
    s.paint(-9, -15, 8, 18, 18, 2, Stuff(frost, 0)), s.paint(-9, -15, 12, 18, 18, 1, Stuff(frost, 0)),
        s.drum(0, -6, 20, 4, 1, black);
  });
  plant("cycler_rockSnowA", [](Solid& s, Dice&) {
    s.ball(-3, -6, 4, 9, 6, 9, Stuff(stone, 0, 0.05)), s.ball(7, -4, 3, 6, 4, 6, Stuff(stone, 0, 0.05));
    s.paint(
        {-15, -15, 0}, {15, 5, 20},
        [](double x, double, double z) { return z > 8 + std::sin(x * 0.9) - (x > 4 ? 3.5 : 0); }, snow);
  });
  plant("cycler_Gnome", [&](Solid& s, Dice&) {
    s.drum(0, -4, 0, 4, 8, frost, 3), s.ball(0, -4, 10, 3.2, 3, 3, flesh), s.drum(0, -4, 12, 4, 9, blood, 0.5);
    s.shape(
        {-3, -2, 3}, {3, 1, 10},
        [](double x, double y, double z) {
          // The beard widens by 0.45 for each unit of height, from a point at z 3 to its full
          // width under the face.
          return y > -2 && y < 0.5 && z > 3 && z < 10 && std::abs(x) < (z - 3) * 0.45;
        },
        white, false);
    // One loop places eyes and boots. The correction for negative x makes the boots mirror each
    // other, at -5 to -2 and 2 to 5.
    for (int x : {-2, 1}) s.box(x, -1, 10, 1, 1, 1, black), s.box(x * 2 - (x < 0), -3, 0, 3, 4, 2, black);
    s.box(-0.5, 0, 9, 1, 1, 1, Stuff(blood, 1));
  });

  workshop.build("spr_cycler_grave", 12, [](Solid& s, int frame) { gravestone(s, frame); });
  // The fence lantern hangs 16 above the post's origin
  workshop.build("spr_cycler_mansionFenceM", [](Solid& s) {
    fence(s, -15, 16, false);
    s.box(-4, -5, 0, 7, 6, 15, Stuff(stone, 0, 0.08)), s.box(-5, -6, 15, 9, 8, 2, Stuff(stone, 0));
  });
  workshop.build("spr_cycler_mansionFenceS", [](Solid& s) { fence(s, -33, 0, true); });

  workshop.draw("spr_illusionary_monsterScorch", 1, 40, 24, [](Canvas& canvas, int) {
    Dice dice("scorch");
    canvas.each([&](int x, int y, Color) {
      // The distance is scaled so that 1 is the ellipse's edge, and noise shifts it to make the
      // outline ragged. Beyond 1 is empty, down to 0.75 is an earthen rim, and the inside is black
      // with embers in about 6 of 100 pixels.
      double far = std::hypot((x - 20) / 19.0, (y - 12) / 11.0) + (noise(x / 3.0, y / 3.0, 4) - 0.5) * 0.6;
      return far > 1 ? clear : far > 0.75 ? earth[0] : dice.chance(0.06) ? fire[1] : ink;
    });
    // The bones come after the fill, which decides the colour of the whole canvas and would cover
    // them.
    canvas.line(14, 12, 26, 10, bone[1]), canvas.line(17, 8, 18, 15, bone[1]), canvas.line(21, 7, 22, 14, bone[1]);
  });
}

}  // namespace world

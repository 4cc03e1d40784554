// Everything one can pick up. Each is one small model: from it come the flat picture and the slices that
// the game stacks and turns while "3D Items" is on.
#include "kit/dice.h"
#include "kit/people.h"
#include "parts.h"
#include "workshop.h"

namespace world {

using namespace kit;

namespace {

using Model = std::function<void(Solid&)>;

constexpr int slice_width = 20;

// The middle of a pickup's picture lies so far above its place. The player, who takes what is above a place, then
// reaches it from every side alike.
constexpr int seen_above = 12;

int height_of(const Model& model) {
  Solid solid;
  model(solid);
  return solid.height();
}

void make_slices(Workshop& workshop, const std::string& sprite, const Model& model) {
  Solid solid;
  model(solid);
  workshop.save(sprite, slice_width / 2, slice_width / 2, solid.slices(solid.height(), slice_width));
}

void make_pickup(Workshop& workshop, const std::string& name, const std::string& slices, const Model& model) {
  workshop.build("spr_item_" + name, model, height_of(model) / 2 - seen_above);
  make_slices(workshop, "vox_item_" + slices, model);
}

// Runes and spells: the emblem is drawn in rows of text, '#' in the plain tone, '+' in the bright one.
void engrave(Solid& solid, double x, double y, double z, std::initializer_list<const char*> rows, const Ramp& ramp,
             double deep = 1) {
  int row = int(rows.size());
  for (const char* line : rows) {
    --row;
    for (int column = 0; line[column]; ++column)
      if (line[column] != ' ')
        solid.paint(x + column, y, z + row, 1, deep, 1, Stuff::glow(ramp, line[column] == '+' ? 4 : 3));
  }
}

void bandage(Solid& s, const Ramp& band) {
  s.drum(0, 0, 0, 5, 6, bone_white());
  s.drum(0, 0, 2, 5.2, 2, band);
  s.drum(0, 0, 6, 3.2, 1, Stuff(bone_white(), -1));
  s.drum(0, 0, 6, 1.6, 1, Stuff(bone_white(), 1));
  s.box(3, 2, 0, 4, 2, 3, bone_white());
}

void medkit(Solid& s, const Ramp& body, const Ramp& heart) {
  s.box(-7, -3, 0, 14, 6, 10, body);
  s.box(-3, -1, 10, 6, 2, 2, palette::iron);
  s.cut(-2, -1, 10, 4, 2, 1);
  for (double y : {-3.0, 2.0}) engrave(s, -3, y, 2, {" # # ", "#+###", "#####", " ### ", "  #  "}, heart);
  s.paint(-7, -3, 7, 14, 6, 1, Stuff(body, -1));
}

// Spells are small old books; the clasp stone tells which.
void spell_book(Solid& s, const Ramp& cover, const Ramp& stone, std::initializer_list<const char*> emblem) {
  s.box(-6, -2, 0, 12, 4, 12, cover);
  s.box(-5, -1, 0, 11, 2, 12, palette::bone);
  s.cut(5, -1, 0, 1, 2, 12);
  s.paint(4, -2, 1, 2, 4, 10, palette::bone);  // the pages, on the side that opens
  for (int z : {3, 6, 9}) s.paint(4, -2, z, 2, 4, 1, Stuff(palette::bone, -1));
  for (int z : {0, 10}) s.paint(-6, -2, z, 2, 4, 2, palette::brass);
  for (double y : {-2.0, 1.0}) engrave(s, -3, y, 3, emblem, stone);
}

// Runes are worn stones with a burning sign. Each is cut to a form of its own, to be known before its colour is.
enum class Cut { block, shield, spike, disc };

void rune(Solid& s, Cut cut, const Ramp& stone, const Ramp& light, std::initializer_list<const char*> emblem) {
  const auto half_width = [cut](double up) {  // from -5 at the foot to 6.5 at the top
    switch (cut) {
      case Cut::block:
        return std::abs(up - 0.5) < 5.6 ? 5.6 : 0.0;
      case Cut::shield:
        return up > 0 ? 6.2 : 6.2 * std::sqrt(std::max(0.0, 1 - std::pow(up / 5.6, 2)));
      case Cut::spike:
        return 6.4 - 0.5 * std::max(0.0, up + 4);
      case Cut::disc:
        return 6.2 * std::sqrt(std::max(0.0, 1 - std::pow(up / 6.2, 2)));
    }
    return 0.0;
  };
  s.shape(
      {-6.5, -3, 1}, {6.5, 3, 11},
      [&](double x, double y, double z) {
        const double up = z - 6, deep = 3 * std::sqrt(std::max(0.05, 1 - (x * x + up * up) / 42));
        return std::abs(x) <= half_width(up) && std::abs(y) <= deep;
      },
      Stuff(stone, 0, 0.12), true);
  for (double y : {-4.0, 0.0}) engrave(s, -3, y, 4, emblem, light, 4);
}

}  // namespace

void make_pickups(Workshop& workshop) {
  using namespace palette;
  const Ramp black = ramp_of(rgb(0x34303c)), blue = ramp_of(rgb(0x3d5f94));

  make_pickup(workshop, "bandage", "bandage", [](Solid& s) { bandage(s, blood); });
  make_pickup(workshop, "bandage_blue", "bandage_med", [&](Solid& s) { bandage(s, frost); });
  make_pickup(workshop, "bandage_black", "bandage_high", [&](Solid& s) { bandage(s, black); });
  make_pickup(workshop, "medkit", "medkit", [](Solid& s) { medkit(s, bone_white(), blood); });
  make_pickup(workshop, "medkit_blue", "medkit_blue", [&](Solid& s) { medkit(s, blue, frost); });
  make_pickup(workshop, "medkit_black", "medkit_black", [&](Solid& s) { medkit(s, black, blood); });
  make_pickup(workshop, "plant", "plant", [](Solid& s) {
    s.drum(0, 0, 0, 3, 4, copper, 4);
    s.drum(0, 0, 4, 3, 1, earth);
    for (int leaf = 0; leaf < 6; ++leaf) {
      double angle = leaf * 1.05, x = std::cos(angle), y = std::sin(angle);
      s.rod({0, 0, 4}, {x * 5, y * 5, 9 + leaf % 3 * 2.0}, 0.8, Stuff(palette::leaf, 1), 1.7);
    }
    s.ball(0, 0, 13, 1.8, 1.8, 1.8, Stuff::glow(toxin, 4));
  });
  make_pickup(workshop, "megahealth", "megahealth", [](Solid& s) {  // a beating heart in glass
    s.ball(-2.6, 0, 8, 3.8, 3, 4, Stuff(frost, 1));
    s.ball(2.6, 0, 8, 3.8, 3, 4, Stuff(frost, 1));
    s.rod({0, 0, 7}, {0, 0, 2}, 4, Stuff(frost, 1), 0.8);
    s.rod({0, 0, 11}, {2, 0, 14}, 1.2, frost);
    s.paint(-4, -4, 8, 2, 8, 2, Stuff::glow(frost, 4));
  });
  make_pickup(workshop, "map", "map", [](Solid& s) {
    s.box(-7, -1, 1, 14, 2, 10, Stuff(bone, 0, 0.08));
    s.rod({-8, 0, 1}, {8, 0, 1}, 1.6, bone);
    s.rod({-8, 0, 11}, {8, 0, 11}, 1.6, bone);
    for (double y : {-1.0, 0.0}) {
      s.paint(-5, y, 4, 7, 1, 1, earth), s.paint(-5, y, 4, 1, 1, 4, earth), s.paint(1, y, 4, 1, 1, 5, earth);
      s.paint(3, y, 6, 2, 1, 2, Stuff::glow(blood, 3));
    }
  });
  make_pickup(workshop, "knife", "knife", [](Solid& s) {
    s.rod({0, 0, 1}, {0, 0, 4}, 2, wood);
    s.box(-4, -1, 5, 8, 2, 1, brass);
    s.box(-2, -1, 6, 5, 2, 9, Stuff(iron, 1));
    s.cut({-3, -2, 10}, {4, 2, 16}, [](double x, double, double z) { return x > 3 - (z - 10) * 0.9; });
    s.paint(-2, -1, 6, 1, 2, 9, Stuff::glow(snow, 4));
  });
  make_pickup(workshop, "needles", "needles", [](Solid& s) {
    for (int needle = -2; needle <= 2; ++needle) {
      s.rod({needle * 1.0, 0, 1}, {needle * 3.0, 0, 13}, 0.6, Stuff(iron, 2));
      s.box(needle * 3 - 0.5, 0, 13, 1, 1, 1, Stuff::glow(snow, 4));
    }
    s.box(-3, -1, 3, 6, 2, 3, blood);
  });
  make_pickup(workshop, "wrench", "wrench", [](Solid& s) {
    s.rod({0, 0, 1}, {0, 0, 10}, 1.4, Stuff(iron, 1));
    s.ball(0, 0, 11, 4.2, 1.5, 3.6, Stuff(iron, 1));
    s.cut(-1.5, -2, 11, 3, 4, 5);
    s.box(-1, -1, 2, 2, 2, 4, blood);
  });

  make_pickup(workshop, "fireball", "fireball", [](Solid& s) {
    spell_book(s, blood, fire, {"  +  ", " +#+ ", "##+##", " ### "});
  });
  make_pickup(workshop, "plasma", "plasma", [](Solid& s) {
    spell_book(s, leaf, toxin, {"  #  ", " #+# ", "#+++#", " #+# ", "  #  "});
  });
  make_pickup(workshop, "shaft", "shaft", [](Solid& s) {
    spell_book(s, stone, snow, {"  ++ ", " ++  ", " +++ ", "  +  ", " +   "});
  });
  make_pickup(workshop, "teleport", "teleport", [](Solid& s) {
    spell_book(s, cloth, blood, {" ### ", "#   #", "# + #", "#   #", " ### "});
  });
  make_pickup(workshop, "sorcery", "sorcery", [](Solid& s) {
    spell_book(s, magic, frost, {"#   #", " #+# ", "  +  ", " #+# ", "#   #"});
  });

  auto quad = [](Solid& s, const Ramp& light) {
    rune(s, Cut::block, stone, light, {"##  ##", "##  ##", "  ++  ", "##  ##", "##  ##"});
  };
  auto protection = [](Solid& s, const Ramp& light) {
    rune(s, Cut::shield, earth, light, {"######", "#++++#", "#++++#", " #++# ", "  ##  "});
  };
  make_slices(workshop, "vox_item_quad", [&](Solid& s) { quad(s, frost); });
  make_slices(workshop, "vox_item_invincibility", [&](Solid& s) { protection(s, fire); });
  const Ramp pulse[] = {frost, ramp_of(rgb(0x3f8fd0)), ramp_of(rgb(0x6fb8e8)), ramp_of(rgb(0x3f8fd0))};
  workshop.build(
      "spr_item_quad", 4, [&](Solid& s, int frame) { quad(s, pulse[frame]); }, 7 - seen_above);
  const Ramp embers[] = {fire, brass, ramp_of(rgb(0xffc860)), brass, fire, copper};
  workshop.build(
      "spr_item_protection", 6, [&](Solid& s, int frame) { protection(s, embers[frame]); }, 7 - seen_above);

  // The second frame is laid over the first, swelling and fading
  auto nuke = [](Solid& s, const Ramp& light) {
    rune(s, Cut::spike, stone, light, {"# ++ #", "##++##", " #  # ", "  ++  ", "  ##  "});
  };
  auto vision = [](Solid& s, const Ramp& light) {
    rune(s, Cut::disc, cloth, light, {" #### ", "#+  +#", "# ++ #", "#+  +#", " #### "});
  };
  make_slices(workshop, "vox_item_nuke", [&](Solid& s) { nuke(s, fire); });
  make_slices(workshop, "vox_item_vision", [&](Solid& s) { vision(s, snow); });
  workshop.build(
      "spr_item_nuke", 2, [&](Solid& s, int frame) { nuke(s, frame == 0 ? blood : fire); }, 7 - seen_above);
  workshop.build(
      "spr_item_vision", 2, [&](Solid& s, int frame) { vision(s, frame == 0 ? stone : snow); }, 7 - seen_above);

  // Masses: a body that boils. Frames 1 to 4 also lie under the pickup as its aura.
  auto mass = [](Solid& s, int frame, const Ramp& ramp, bool eyes) {
    Dice dice(std::string("mass") + char('a' + frame));
    s.ball(0, 0, 7, 6, 4, 6, Stuff(ramp, -1));
    for (int bubble = 0; bubble < 7; ++bubble) {
      double angle = bubble * 0.9 + frame * 0.4;
      s.ball(std::cos(angle) * 5, std::sin(angle) * 2, 7 + std::sin(angle) * 5, dice.between(1.5, 3.2), 2,
             dice.between(1.5, 3), Stuff(ramp, bubble % 3 - 1));
    }
    if (eyes)
      for (int x : {-3, 2}) s.box(x, 4, 8, 2, 2, 2, Stuff::glow(blood, 4));
  };
  make_slices(workshop, "vox_item_mass", [&](Solid& s) { mass(s, 0, cloth, true); });
  workshop.build(
      "spr_item_mass", 5, [&](Solid& s, int frame) { mass(s, frame, cloth, true); }, 7 - seen_above);
  workshop.build(
      "spr_item_megahealthBall", 5, [&](Solid& s, int frame) { mass(s, frame, frost, false); }, 7 - seen_above);
  workshop.build(
      "spr_item_personal", 8,
      [](Solid& s, int frame) {  // a shard of oneself, turning
        Solid shard;
        shard.rod({0, 0, 7}, {0, 0, 14}, 4, Stuff(frost, 1), 0.4);
        shard.rod({0, 0, 7}, {0, 0, 1}, 4, Stuff(frost, 1), 0.4);
        shard.cut(-6, 1.5, 0, 12, 6, 20);
        shard.cut(-6, -6, 0, 12, 4, 20);
        shard.paint(-1, -3, 4, 2, 8, 7, Stuff::glow(frost, 4));
        s.add(shard, 0, 0, 0, frame * 22.5);
      },
      7 - seen_above);

  // White: the game tints keys
  auto key = [](Solid& s) {
    const Ramp pale{{rgb(0x5a5a5a), rgb(0x8c8c8c), rgb(0xc4c4c4), rgb(0xe8e8e8), rgb(0xffffff)}};
    s.shape(
        {-5, -1, 8}, {5, 1, 17},
        [](double x, double y, double z) {
          double far = std::hypot(x, z - 12);
          return std::abs(y) < 1 && far < 4.4 && far > 1.8;
        },
        pale, false);
    s.box(-1, -1, 0, 2, 2, 9, pale);
    s.box(1, -1, 0, 3, 2, 2, pale);
    s.box(1, -1, 3, 2, 2, 2, pale);
  };
  workshop.build("spr_key", key, 8 - seen_above);
  make_slices(workshop, "vox_key", key);

  make_slices(workshop, "vox_zoz", [](Solid& s) {  // what a pickup without a model of its own shows
    s.rod({0, 0, 1}, {0, 0, 7}, 3, zoz_coat, 2);
    s.ball(0, -1, 10, 5, 4, 5, zoz_hair);
    s.ball(0, 1, 10, 4, 4, 4, zoz_coat);
    for (int x : {-3, 2}) s.box(x, -1, 13, 1, 2, 3, zoz_coat), s.box(x, 4, 10, 1, 1, 2, blood);
  });
  auto cube = [](Solid& s, const Ramp& light) {
    s.box(-6, -6, 0, 12, 12, 12, Stuff(blood, -1));
    s.cut(-5, -5, 1, 10, 10, 10);
    s.box(-5, -5, 1, 10, 10, 10, ink_ramp());
    for (int at : {-6, -1, 4}) {
      s.paint(at, -6, 0, 2, 12, 12, Stuff(brass, -1));
      s.paint(-6, at, 0, 12, 2, 12, Stuff(brass, -1));
    }
    s.paint(-6, -6, 5, 12, 12, 2, Stuff(brass, -1));
    for (int at : {-4, 2})
      s.paint(at, 5, 3, 2, 1, 6, Stuff::glow(light, 3)), s.paint(at, -4, 11, 2, 8, 1, Stuff::glow(light, 3));
  };
  make_slices(workshop, "vox_devilbox", [&](Solid& s) { cube(s, fire); });
  workshop.build(
      "spr_illusionary_devilbox", 2, [&](Solid& s, int frame) { cube(s, frame == 0 ? blood : fire); }, 6);
}

}  // namespace world

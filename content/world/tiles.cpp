// Tile sets for rooms, in cells of 16 by 16 pixels.
//
// Every floor set (spr_tiles_floor_...) is 8 cells wide; all cells of a set fit one another:
//   row 0  the plain floor; the first four are the common ones, the last four carry a detail
//   row 1  the same floor at the foot of a wall, in its shadow
//   row 2  0 to 3 right of a wall, 4 to 7 in the corner right of one wall and below another
//
// Every wall set (spr_tiles_wall_...) is 8 cells wide too:
//   row 0  the upper part of the face, row 1 the middle (may be left out or repeated), row 2 the foot;
//          0 to 3 plain, 4 left end, 5 right end, 6 a pillar, 7 damaged
//   rows 3 to 5 the wall seen from above: 0 to 2 the nine parts of a block, 3 and 4 of rows 3 and 4 its
//          inner corners, column 5 a wall running down (top, middle, bottom), column 6 a wall running
//          right (left, middle, right), column 7 a single post, plain black, and a window to the night
//
// Every carpet, path, pond and pit is the nine parts of a block (0 to 2), a strip down (3), a strip across
// (row 3), a single cell, and in row 4 the corners where the ground reaches into it: of the ground to the lower
// right, lower left, upper right and upper left.
#include "kit/dice.h"
#include "workshop.h"

namespace world {

using namespace kit;

namespace {

constexpr int cell = 16;
using Texture = std::function<Color(int x, int y)>;  // a surface by the pixels of a cell

Color between(const Ramp& ramp, double tone) {
  int low = int(tone);
  return mix(ramp[low], ramp[low + 1], tone - low);
}
// Large surfaces stay quiet, so that figures and pickups stand out on them.
Ramp quiet(const Ramp& ramp, double share = 0.4) {
  Ramp result = ramp;
  for (std::size_t tone = 0; tone < 5; ++tone)
    result.tones[tone] = mix(ramp.tones[tone], palette::cloth.tones[tone], share);
  return result;
}
// The rock round the black lake, bluer than any building stone.
Ramp slate() { return quiet(ramp_of(rgb(0x3c4a6a)), 0.15); }
Ramp rusty() { return ramp_of(rgb(0x6a4636)); }
Color shaded(Color color, double darkness) { return mix(color, rgb(0x07060f), darkness); }

void fill_cell(Canvas& canvas, int column, int row, const Texture& texture) {
  for (int y = 0; y < cell; ++y)
    for (int x = 0; x < cell; ++x) {
      Color color = texture(x, y);
      if (!color.empty()) canvas.put(column * cell + x, row * cell + y, color);
    }
}

// ---- Floors ---------------------------------------------------------------------------------------

// Draws one of the eight cells of a floor.
using Floor = std::function<void(Canvas&, Dice&, int variant)>;

void speckle(Canvas& canvas, Dice& dice, int count, Color color) {
  while (count-- > 0) canvas.put(dice.whole(0, 15), dice.whole(0, 15), color);
}

void boards(Canvas& canvas, Dice& dice, int variant, const Ramp& ramp, double tone) {
  canvas.fill(between(ramp, tone));
  for (int board = 0; board < 2; ++board) {
    int y = board * 8;
    canvas.rect(0, y, 16, 1, between(ramp, tone + 0.22));
    for (int grain = dice.whole(1, 3); grain > 0; --grain)
      canvas.rect(dice.whole(0, 9), y + dice.whole(2, 5), dice.whole(3, 6), 1, between(ramp, tone - 0.25));
    canvas.rect(0, y + 7, 16, 1, between(ramp, std::max(0.0, tone - 0.95)));
    if (dice.chance(0.45)) {
      int joint = dice.whole(3, 12);
      canvas.rect(joint, y, 1, 7, between(ramp, std::max(0.0, tone - 0.8)));
      canvas.put(joint - 2, y + 3, between(ramp, tone - 0.7));
      canvas.put(joint + 2, y + 3, between(ramp, tone - 0.7));
    }
  }
  if (variant == 5) canvas.ellipse(9, 4, 2, 1.5, between(ramp, tone - 0.8));                // a knot
  if (variant == 6) canvas.rect(2, 11, 11, 2, ramp[0]), canvas.rect(4, 10, 3, 1, ramp[0]);  // a gap
  if (variant == 7) speckle(canvas, dice, 12, between(ramp, tone - 0.6));
}

void parquet(Canvas& canvas, Dice& dice, int variant, const Ramp& ramp, double tone) {
  for (int part = 0; part < 4; ++part) {
    int left = (part % 2) * 8, up = (part / 2) * 8;
    bool across = part == 0 || part == 3;
    for (int lath = 0; lath < 2; ++lath) {
      Color color = between(ramp, tone + dice.between(-0.14, 0.16));
      Color seam = between(ramp, std::max(0.0, tone - 0.7));
      if (across)
        canvas.rect(left, up + lath * 4, 8, 4, color), canvas.rect(left, up + lath * 4 + 3, 8, 1, seam);
      else
        canvas.rect(left + lath * 4, up, 4, 8, color), canvas.rect(left + lath * 4 + 3, up, 1, 8, seam);
    }
  }
  if (variant == 6) canvas.rect(1, 1, 6, 2, between(ramp, 0.4));
  if (variant == 7) speckle(canvas, dice, 16, between(ramp, tone - 0.6));
}

void slabs(Canvas& canvas, Dice& dice, int variant, const Ramp& ramp, double tone) {
  canvas.fill(between(ramp, std::max(0.0, tone - 0.9)));
  // one big slab, two halves or four quarters; their joints lie on the cell's right and lower edge
  int kind = variant % 3;
  std::vector<std::array<int, 4>> parts;
  if (kind == 0)
    parts = {{0, 0, 15, 15}};
  else if (kind == 1)
    parts = {{0, 0, 15, 7}, {0, 8, 15, 7}};
  else
    parts = {{0, 0, 7, 7}, {8, 0, 7, 7}, {0, 8, 7, 7}, {8, 8, 7, 7}};
  for (auto [x, y, wide, high] : parts) {
    double own = tone + dice.between(-0.16, 0.16);
    canvas.rect(x, y, wide, high, between(ramp, own));
    canvas.rect(x, y, wide, 1, between(ramp, own + 0.25));
    canvas.rect(x, y, 1, high, between(ramp, own + 0.15));
    for (int spot = wide * high / 30; spot > 0; --spot)
      canvas.put(x + dice.whole(1, wide - 1), y + dice.whole(1, high - 1), between(ramp, own - 0.3));
  }
  if (variant == 6) {  // a crack
    int x = 3;
    for (int y = 1; y < 14; ++y)
      canvas.put(x = std::clamp(x + dice.whole(0, 2) - (y % 3 == 0), 1, 14), y, between(ramp, 0.3));
  }
  if (variant == 7)
    for (int moss = 0; moss < 14; ++moss)
      canvas.put(dice.whole(0, 15), dice.whole(10, 15), palette::leaf[1 + (moss % 3 == 0)]);
}

void chequers(Canvas& canvas, Dice& dice, int variant, const Ramp& light, double light_tone, const Ramp& dark,
              double dark_tone) {
  for (int part = 0; part < 4; ++part) {
    int x = (part % 2) * 8, y = (part / 2) * 8;
    bool pale = part == 0 || part == 3;
    const Ramp& ramp = pale ? light : dark;
    double tone = pale ? light_tone : dark_tone;
    canvas.rect(x, y, 8, 8, between(ramp, std::max(0.0, tone - 0.55)));
    canvas.rect(x, y, 7, 7, between(ramp, tone));
    canvas.rect(x, y, 7, 1, between(ramp, tone + 0.25));
    canvas.rect(x, y, 1, 7, between(ramp, tone + 0.25));
    if (variant >= 4 && dice.chance(0.4))
      canvas.line(x + 1, y + dice.whole(1, 3), x + 5, y + dice.whole(3, 6), between(ramp, std::max(0.0, tone - 0.5)));
  }
  if (variant == 7) speckle(canvas, dice, 10, rgb(0x2a2230));
}

// Ground without joints: soft patches that are the same in every cell, and tufts on top.
void ground(Canvas& canvas, Dice& dice, int variant, const Ramp& ramp, double tone, int tufts, const Ramp& tuft,
            std::uint64_t seed) {
  canvas.each([&](int x, int y, Color) {
    double patch = kit::noise(x / 4.0, y / 4.0, seed, 4) - 0.5;
    double grain = Dice(seed * 977 + std::uint64_t(y * 16 + x)).unit() - 0.5;
    return between(ramp, std::clamp(tone + std::round(patch * 3) * 0.14 +
                                        (grain > 0.36   ? 0.25
                                         : grain < -0.4 ? -0.25
                                                        : 0),
                                    0.0, 3.9));
  });
  for (int count = tufts + (variant >= 4 ? tufts : 0); count > 0; --count) {
    int x = dice.whole(1, 14), y = dice.whole(2, 14);
    canvas.put(x, y, tuft[1]);
    canvas.put(x, y - 1, tuft[2]);
    if (dice.chance(0.5)) canvas.put(x + 1, y - 1, tuft[dice.chance(0.3) ? 3 : 2]);
  }
}

void pebbles(Canvas& canvas, Dice& dice, int count, const Ramp& ramp) {
  for (; count > 0; --count) {
    int x = dice.whole(1, 12), y = dice.whole(1, 13), wide = dice.whole(2, 3);
    canvas.rect(x, y, wide, 2, ramp[2]);
    canvas.rect(x, y, wide - 1, 1, ramp[3]);
    canvas.rect(x, y + 2, wide, 1, ramp[0]);
  }
}

void plates(Canvas& canvas, Dice& dice, int variant, const Ramp& ramp, double tone) {
  canvas.fill(between(ramp, tone));
  for (int y = 0; y < 16; y += 4)  // the tread pattern of factory floors
    for (int x = (y / 4 % 2) * 4; x < 16; x += 8) {
      canvas.rect(x + 1, y + 1, 3, 1, between(ramp, tone + 0.5));
      canvas.rect(x + 1, y + 2, 3, 1, between(ramp, tone - 0.5));
    }
  if (variant % 2 == 0) canvas.rect(0, 15, 16, 1, between(ramp, tone - 0.8));
  if (variant == 5) canvas.rect(2, 2, 1, 1, ramp[3]), canvas.rect(13, 2, 1, 1, ramp[3]);
  if (variant == 6) {  // a grating over the dark
    canvas.rect(1, 1, 14, 14, ramp[0]);
    for (int x = 2; x < 15; x += 3) canvas.rect(x, 1, 1, 14, ramp[3]);
    canvas.frame(0, 0, 16, 16, ramp[2]);
  }
  if (variant == 7)
    for (int rust = 0; rust < 26; ++rust) canvas.put(dice.whole(0, 15), dice.whole(0, 15), palette::copper[1]);
}

// Every cell has the same rim and folds of its own inside it, so that no pattern shows in a large hall.
void flesh_floor(Canvas& canvas, Dice& dice, int variant, std::uint64_t seed) {
  canvas.each([&](int x, int y, Color) {
    const double to_rim = std::min({x + 0.5, 15.5 - x, y + 0.5, 15.5 - y}),
                 inside = std::clamp((to_rim - 0.5) / 3.0, 0.0, 1.0);
    const double common = kit::noise(x / 8.0, y / 8.0, seed, 2),
                 own = kit::noise(x / 6.0, y / 2.6, seed + 31 + std::uint64_t(variant));
    const double fold = common * (1 - inside) + own * inside, vein = std::abs(own - 0.5);
    if (variant % 4 == 3 && inside > 0.3 && vein < 0.03) return mix(palette::blood[1], palette::flesh[1], 0.35);
    return between(palette::flesh, 0.56 + std::round((fold - 0.5) * 5) * 0.1);
  });
  if (variant >= 4) {
    int x = dice.whole(3, 10), y = dice.whole(3, 10);
    canvas.ellipse(x + 1, y + 1, 3, 2, palette::blood[0]);
    if (variant == 7) canvas.ellipse(x + 1, y + 1, 2, 1.4, palette::bone[3]), canvas.put(x + 1, y + 1, palette::ink);
  }
}

void make_floor(Workshop& workshop, const std::string& name, const Floor& floor) {
  workshop.draw("spr_tiles_floor_" + name, 1, 8 * cell, 3 * cell, 0, 0, [&](Canvas& sheet, int) {
    for (int variant = 0; variant < 8; ++variant) {
      Canvas plain(cell, cell);
      Dice dice(name + char('a' + variant));
      floor(plain, dice, variant);
      // Three hard steps: soft gradients belong to the game's own lights
      auto below_wall = [](int y) { return y < 4 ? 0.5 : y < 8 ? 0.3 : y < 11 ? 0.14 : 0.0; };
      auto beside_wall = [](int x) { return x < 2 ? 0.42 : x < 5 ? 0.22 : 0.0; };
      fill_cell(sheet, variant, 0, [&](int x, int y) { return plain.at(x, y); });
      fill_cell(sheet, variant, 1, [&](int x, int y) { return shaded(plain.at(x, y), below_wall(y)); });
      fill_cell(sheet, variant, 2, [&](int x, int y) {
        return shaded(plain.at(x, y), std::max(beside_wall(x), variant < 4 ? 0.0 : below_wall(y)));
      });
    }
  });
}

// ---- Walls ----------------------------------------------------------------------------------------

enum Part { upper, middle, foot };
// Draws a face cell; kinds as told at the top of the file.
using Face = std::function<void(Canvas&, Dice&, Part part, int kind)>;

// What a wall shows from above.
struct Top {
  Ramp ramp;
  bool raw = false;  // broken out of the ground, not built: its edge is ragged
  Color fill = rgb(0x08070d);
};

void wall_top(Canvas& sheet, const Top& look) {
  const Color black = look.fill, rim = between(look.ramp, 1.1), inner = between(look.ramp, 0.45);
  const auto edge = [&](int x, int y, int nearest) {
    if (look.raw && nearest < 6) nearest += Dice(std::uint64_t(x * 61 + y * 977)).whole(-1, 1) + (x * 5 + y * 3) % 7 / 4;
    return nearest <= 0 ? rim : nearest == 1 ? inner : black;
  };
  // Which sides of the cell are open: a rim runs along them
  auto top = [&](int column, int row, bool left, bool up, bool right, bool down) {
    fill_cell(sheet, column, row, [&](int x, int y) {
      int nearest = 16;
      if (left) nearest = std::min(nearest, x);
      if (right) nearest = std::min(nearest, 15 - x);
      if (up) nearest = std::min(nearest, y);
      if (down) nearest = std::min(nearest, 15 - y);
      return edge(x, y, nearest);
    });
  };
  for (int row = 0; row < 3; ++row)
    for (int column = 0; column < 3; ++column) top(column, 3 + row, column == 0, row == 0, column == 2, row == 2);
  for (int corner = 0; corner < 4; ++corner)  // only the corner itself is open
    fill_cell(sheet, 3 + corner % 2, 3 + corner / 2, [&](int x, int y) {
      int dx = corner % 2 == 0 ? 15 - x : x, dy = corner / 2 == 0 ? 15 - y : y;
      return edge(x, y, std::max(dx, dy));
    });
  top(5, 3, true, true, true, false), top(5, 4, true, false, true, false), top(5, 5, true, false, true, true);
  top(6, 3, true, true, false, true), top(6, 4, false, true, false, true), top(6, 5, false, true, true, true);
  top(7, 3, true, true, true, true), top(7, 4, false, false, false, false);
  fill_cell(sheet, 7, 5, [&](int x, int y) {
    return Dice(std::uint64_t(x * 31 + y * 577)).chance(0.015) ? rgb(0x8fa4c4) : rgb(0x0c1226);
  });
}

void make_wall(Workshop& workshop, const std::string& name, const Top& top, const Face& face) {
  workshop.draw("spr_tiles_wall_" + name, 1, 8 * cell, 6 * cell, 0, 0, [&](Canvas& sheet, int) {
    for (int part = upper; part <= foot; ++part)
      for (int kind = 0; kind < 8; ++kind) {
        Canvas plain(cell, cell);
        Dice dice(name + char('a' + kind) + char('0' + part));
        face(plain, dice, Part(part), kind);
        fill_cell(sheet, kind, part, [&](int x, int y) {
          double dark = part == upper ? (y < 3 ? 0.35 : 0.0) : 0.0;
          if (kind == 4) dark = std::max(dark, x < 2 ? 0.55 : x < 5 ? 0.3 : 0.0);
          if (kind == 5) dark = std::max(dark, x > 13 ? 0.55 : x > 10 ? 0.3 : 0.0);
          return shaded(plain.at(x, y), dark);
        });
      }
    wall_top(sheet, top);
  });
}

void skirting(Canvas& canvas, const Ramp& ramp, int high) {
  int y = 16 - high;
  canvas.rect(0, y, 16, high, ramp[1]);
  canvas.rect(0, y, 16, 1, ramp[3]);
  canvas.rect(0, y + 1, 16, 1, ramp[2]);
  canvas.rect(0, 15, 16, 1, ramp[0]);
}
void cornice(Canvas& canvas, const Ramp& ramp) {
  canvas.rect(0, 0, 16, 4, ramp[1]);
  canvas.rect(0, 1, 16, 1, ramp[3]);
  canvas.rect(0, 4, 16, 1, ramp[0]);
}
void pillar(Canvas& canvas, Part part, const Ramp& ramp) {
  canvas.rect(3, 0, 10, 16, ramp[2]);
  canvas.rect(3, 0, 2, 16, ramp[3]);
  canvas.rect(11, 0, 2, 16, ramp[1]);
  canvas.rect(13, 0, 1, 16, palette::ink);
  if (part == upper) canvas.box(1, 2, 14, 5, 2, ramp);
  if (part == foot) canvas.box(1, 9, 14, 7, 2, ramp);
}

// Wallpaper above, panelling below: the rooms of the mansion.
void papered(Canvas& canvas, Dice& dice, Part part, int kind, const Ramp& paper, double tone, const Ramp& wood,
             bool damask) {
  canvas.fill(between(paper, tone));
  if (damask) {
    for (int x : {0, 8})
      for (int y : {0, 8}) {
        int shift = y == 8 ? 4 : 0, left = (x + shift) % 16;
        Color ornament = between(paper, tone + 0.34);
        canvas.rect((left + 3) % 16, y + 1, 2, 6, ornament);
        canvas.rect((left + 2) % 16, y + 3, 1, 2, ornament);
        canvas.rect((left + 5) % 16, y + 3, 1, 2, ornament);
        canvas.put((left + 3) % 16, y + 3, between(paper, tone - 0.3));
      }
  } else {
    for (int x = 0; x < 16; x += 4)
      canvas.rect(x, 0, 1, 16, between(paper, tone - 0.35)), canvas.rect(x + 1, 0, 1, 16, between(paper, tone + 0.15));
  }
  if (part == upper) cornice(canvas, wood);
  if (part == foot) {
    canvas.rect(0, 0, 16, 16, wood[1]);
    canvas.rect(0, 0, 16, 1, wood[3]);
    canvas.rect(0, 1, 16, 1, wood[0]);
    canvas.rect(2, 3, 12, 8, between(wood, 1.6));
    canvas.rect(2, 3, 12, 1, wood[0]);
    canvas.rect(2, 3, 1, 8, wood[0]);
    canvas.rect(3, 10, 11, 1, between(wood, 2.5));
    canvas.rect(13, 4, 1, 7, between(wood, 2.5));
    skirting(canvas, wood, 4);
  }
  if (kind == 6) pillar(canvas, part, wood);
  if (kind == 7 && part != foot) {  // torn paper
    canvas.polygon({{4, part == upper ? 5.0 : 0.0}, {12, part == upper ? 5.0 : 0.0}, {10, 9}, {8, 13}, {6, 10}},
                   palette::earth[2]);
    canvas.rect(6, 7, 3, 1, palette::earth[1]);
  }
  if (kind == 3 && part == middle) speckle(canvas, dice, 6, between(paper, tone - 0.5));
}

void planked(Canvas& canvas, Dice& dice, Part part, int kind, const Ramp& wood, double tone) {
  for (int x = 0; x < 16; x += 4) {
    double own = tone + dice.between(-0.15, 0.15);
    canvas.rect(x, 0, 4, 16, between(wood, own));
    canvas.rect(x, 0, 1, 16, between(wood, own + 0.3));
    canvas.rect(x + 3, 0, 1, 16, between(wood, std::max(0.0, own - 0.9)));
    canvas.rect(x + 1, dice.whole(1, 9), 1, dice.whole(3, 6), between(wood, own - 0.3));
  }
  if (part == upper)
    canvas.rect(0, 0, 16, 4, wood[1]), canvas.rect(0, 3, 16, 1, wood[0]), canvas.rect(0, 0, 16, 1, wood[2]);
  if (part == foot) skirting(canvas, wood, 3);
  if (kind == 6) pillar(canvas, part, wood);
  if (kind == 7) canvas.rect(4, 2, 3, 12, palette::ink), canvas.rect(4, 2, 1, 12, wood[0]);
}

void bricked(Canvas& canvas, Dice& dice, Part part, int kind, const Ramp& ramp, double tone, int high, int wide) {
  canvas.fill(between(ramp, std::max(0.0, tone - 1)));
  for (int row = 0; row * high < 16; ++row) {
    int shift = row % 2 == 0 ? 0 : wide / 2;
    for (int x = -shift; x < 16; x += wide) {
      // bricks cut by the cell's edge must match on both sides
      std::uint64_t own_place =
          std::uint64_t(((x + 16) % 16) + row * 64 + (x < 0 || x + wide > 16 ? 0 : int(dice.next() % 4096) * 1024));
      double own = tone + Dice(own_place).between(-0.22, 0.22);
      canvas.rect(x, row * high, wide - 1, high - 1, between(ramp, own));
      canvas.rect(x, row * high, wide - 1, 1, between(ramp, own + 0.32));
      if (x < 0)
        canvas.rect(0, row * high, wide - shift - 1, high - 1, between(ramp, own)),
            canvas.rect(0, row * high, wide - shift - 1, 1, between(ramp, own + 0.32));
    }
  }
  if (part == upper)
    canvas.rect(0, 0, 16, 3, between(ramp, tone)), canvas.rect(0, 0, 16, 1, ramp[3]), canvas.rect(0, 3, 16, 1, ramp[0]);
  if (part == foot) canvas.rect(0, 14, 16, 2, ramp[0]);
  if (kind == 6) pillar(canvas, part, ramp);
  if (kind == 7) {
    canvas.polygon({{3, 3}, {9, 2}, {13, 8}, {9, 13}, {4, 11}}, between(ramp, 0.3));
    canvas.line(13, 8, 15, 15, between(ramp, 0.3));
  }
  if (kind == 3 && part == foot)
    for (int moss = 0; moss < 18; ++moss) canvas.put(dice.whole(0, 15), dice.whole(8, 15), palette::leaf[1 + moss % 2]);
}

void glazed(Canvas& canvas, Dice& dice, Part part, int kind, const Ramp& ramp, const Ramp& band) {
  for (int y = 0; y < 16; y += 8)
    for (int x = 0; x < 16; x += 8) {
      canvas.rect(x, y, 8, 8, between(ramp, 0.8));
      canvas.rect(x, y, 7, 7, between(ramp, part == upper ? 1.35 : 1.5));
      canvas.rect(x, y, 7, 1, between(ramp, 2.0));
      if (dice.chance(0.12)) canvas.line(x + 1, y + 2, x + 5, y + 5, between(ramp, 0.8));
    }
  if (part == upper) cornice(canvas, ramp);
  if (part == middle) canvas.rect(0, 8, 16, 3, band[2]), canvas.rect(0, 8, 16, 1, band[3]);
  if (part == foot) skirting(canvas, band, 3);
  if (kind == 6) pillar(canvas, part, ramp);
  if (kind == 7)
    canvas.polygon({{2, 2}, {11, 3}, {12, 11}, {5, 13}}, palette::earth[1]), canvas.rect(5, 6, 4, 1, palette::earth[2]);
}

void riveted(Canvas& canvas, Dice& dice, Part part, int kind, const Ramp& ramp) {
  canvas.fill(between(ramp, 1.55));
  canvas.rect(0, 0, 16, 1, ramp[2]);
  canvas.rect(0, 15, 16, 1, ramp[0]);
  canvas.rect(15, 0, 1, 16, ramp[0]);
  canvas.rect(0, 0, 1, 16, ramp[2]);
  for (int y : {3, 12})
    for (int x : {3, 12}) canvas.put(x, y, ramp[3]), canvas.put(x, y + 1, ramp[0]);
  if (part == middle && kind < 4)
    canvas.rect(0, 6, 16, 3, ramp[1]), canvas.rect(0, 6, 16, 1, ramp[3]), canvas.rect(0, 9, 16, 1, ramp[0]);  // a pipe
  if (part == upper) cornice(canvas, ramp);
  if (part == foot)
    for (int x = 0; x < 16; ++x)
      for (int y = 11; y < 16; ++y) canvas.put(x, y, (x + y) / 4 % 2 ? palette::brass[1] : ramp[0]);
  if (kind == 6) pillar(canvas, part, ramp);
  if (kind == 7 || dice.chance(0.3))
    for (int rust = 0; rust < 18; ++rust) canvas.put(dice.whole(5, 10), dice.whole(4, 15), palette::copper[1]);
}

void grown(Canvas& canvas, Dice& dice, Part part, int kind) {  // the wall of hell
  canvas.each([&](int x, int y, Color) {
    double fold = kit::noise(x / 4.0, (y + part * 16) / 5.3, 66, 4);
    return fold > 0.62 ? palette::flesh[2] : fold > 0.42 ? between(palette::flesh, 1.3) : between(palette::flesh, 0.6);
  });
  if (part == upper) canvas.rect(0, 0, 16, 3, palette::blood[0]);
  if (part == foot)
    for (int x = 0; x < 16; ++x)
      canvas.rect(x, 12 - int(Dice(std::uint64_t(x * 7)).whole(0, 3)), 1, 16, palette::blood[0]);
  if (kind == 3 && part == middle)
    canvas.ellipse(8, 8, 4, 3, palette::bone[3]), canvas.ellipse(8, 8, 1.5, 2.5, palette::ink);
  if (kind == 6) pillar(canvas, part, palette::bone);
  if (kind == 7)
    canvas.ellipse(8, 8, 5, 6, palette::ink), canvas.rect(5, 3, 1, 3, palette::bone[3]),
        canvas.rect(9, 3, 1, 4, palette::bone[3]);
  if (dice.chance(0.4)) canvas.rect(dice.whole(2, 12), 4, 1, dice.whole(4, 10), palette::blood[2]);
}

// Lumps that lie close: the facets of a rock, the tufts of a hedge. Four common cells side by side, in whatever row of
// the face, show one surface without a seam, since each row begins one cell further on.
struct Lump {
  double nearness;       // 0 in its middle, 1 where it meets the next
  double x = 0, y = 0;   // from its middle
  std::uint64_t number;  // its own
};

Lump lump_at(Part part, int kind, int x, int y, double size, double flat, std::uint64_t seed) {
  constexpr int around = 4 * cell;
  const double px = ((kind - (2 - part) - 1 + 8) % 4) * cell + x, py = part * cell + y;
  const int columns = int(around / size), rows = int(3 * cell / (size * flat)) + 1;
  double nearest = 1e9, next = 1e9;
  Lump found{};
  for (int row = -1; row <= rows; ++row)
    for (int column = 0; column < columns; ++column) {
      const std::uint64_t number = seed * 7919 + std::uint64_t((row + 2) * 64 + column);
      Dice dice(number);
      const double cx = (column + dice.between(0.1, 0.9) + row % 2 * 0.5) * around / columns,
                   cy = (row + dice.between(0.1, 0.9)) * size * flat;
      const double dx = std::remainder(px - cx, around), dy = (py - cy) / flat, far = std::hypot(dx, dy);
      if (far < nearest)
        next = nearest, nearest = far, found = {0, dx, dy, number};
      else
        next = std::min(next, far);
    }
  found.nearness = nearest / std::max(0.01, next);
  return found;
}

void raw_rock(Canvas& canvas, Dice& dice, Part part, int kind, const Ramp& ramp, double tone, const Ramp& vein) {
  canvas.each([&](int x, int y, Color) {
    const Lump facet = lump_at(part, kind % 4, x, y, 10.6, 1.25, 31);
    const double own = Dice(facet.number * 3).between(-0.35, 0.35), down = part * 16 + y;
    if (facet.nearness > 0.9) return between(ramp, std::max(0.0, tone - 1.15));
    const double slope = std::round((-facet.x * 0.5 - facet.y) * 0.28) * 0.2;
    const double foot = down > 40 ? (down - 40) * 0.07 : 0;
    return between(ramp, std::clamp(tone + own + slope - foot, 0.0, 3.9));
  });
  if (part == upper)
    for (int x = 0; x < cell; ++x) canvas.rect(x, 0, 1, 1 + (x * 7 + kind * 3) % 3, between(ramp, tone + 0.9));
  if (part == foot)
    for (int x = 0; x < cell; x += 3) {
      const int high = (x * 5 + kind * 7) % 4;
      canvas.rect(x, 15 - high, 3, high + 1, between(ramp, tone - 0.5)), canvas.rect(x, 15 - high, 2, 1, between(ramp, tone + 0.2));
    }
  if (kind == 7 || (kind == 2 && part == middle))
    for (int spark = 0; spark < 5; ++spark) canvas.put(dice.whole(3, 12), dice.whole(2, 13), vein[spark % 2 + 2]);
}

void hedge(Canvas& canvas, Dice& dice, Part part, int kind, const Ramp& ramp, double tone) {
  canvas.each([&](int x, int y, Color) {
    const Lump tuft = lump_at(part, kind % 4, x, y, 5.4, 0.85, 77);
    const double down = (part * 16 + y) / 48.0;
    if (tuft.nearness > 0.93) return ramp[0];
    const double lit = std::round((-tuft.x * 0.6 - tuft.y) * 0.5) * 0.28;
    return between(ramp, std::clamp(tone + lit + Dice(tuft.number * 5).between(-0.2, 0.2) - down * 0.7, 0.0, 3.9));
  });
  if (part == foot) canvas.rect(0, 14, 16, 2, ramp[0]);
  if (kind == 7)
    for (int berry = 0; berry < 4; ++berry) canvas.put(dice.whole(2, 13), dice.whole(2, 12), palette::blood[3]);
}

// ---- Carpets, paths, water ------------------------------------------------------------------------

using Border = std::function<Color(int x, int y, int edge)>;  // edge: pixels to the nearest open side, 16 inside

void make_patch(Workshop& workshop, const std::string& name, const Border& border) {
  workshop.draw("spr_tiles_" + name, 1, 4 * cell, 5 * cell, 0, 0, [&](Canvas& sheet, int) {
    for (int corner = 0; corner < 4; ++corner)
      fill_cell(sheet, corner, 4, [&](int x, int y) {
        return border(x, y, std::max(corner % 2 == 0 ? 15 - x : x, corner / 2 == 0 ? 15 - y : y));
      });
    for (int row = 0; row < 4; ++row)
      for (int column = 0; column < 4; ++column)
        fill_cell(sheet, column, row, [&](int x, int y) {
          int edge = 16;
          if (column == 0 || column == 3) edge = std::min(edge, x);
          if (column == 2 || column == 3) edge = std::min(edge, 15 - x);
          if (row == 0 || row == 3) edge = std::min(edge, y);
          if (row == 2 || row == 3) edge = std::min(edge, 15 - y);
          return border(x, y, edge);
        });
  });
}

Border carpet(const Ramp& plain) {
  return [ramp = quiet(plain)](int x, int y, int edge) {
    if (edge == 0) return ramp[0];
    if (edge == 1) return ramp[1];
    if (edge == 2 || edge == 3) return between(palette::brass, edge == 2 ? 1.7 : 1.2);
    if (edge == 4) return ramp[0];
    bool diamond = (std::abs(x % 8 - 4) + std::abs(y % 8 - 4)) == 3, heart = x % 8 == 4 && y % 8 == 4;
    return heart ? between(palette::brass, 1.4) : diamond ? between(ramp, 2.3) : between(ramp, 1.7);
  };
}

// A ragged rim instead of a straight one
int ragged(int x, int y, int edge) {
  return edge == 16 ? 16 : edge - int(Dice(std::uint64_t(x * 131 + y * 17)).whole(0, 2));
}

// Somebody's hooves in the snow, as the cells of a trail: its bends in the block, its strips down and across.
void make_tracks(Workshop& workshop) {
  const auto print = [](Canvas& c, int x, int y) {
    c.rect(x, y, 2, 3, between(palette::snow, 0.55));
    c.rect(x, y + 3, 2, 1, between(palette::snow, 2.3));
  };
  workshop.draw("spr_tiles_tracks", 1, 4 * cell, 5 * cell, 0, 0, [&](Canvas& sheet, int) {
    for (int row = 0; row < 4; ++row)
      for (int column = 0; column < 4; ++column) {
        const int x = column * cell, y = row * cell;
        const bool down = column == 3, across = row == 3;
        for (int hoof = 0; hoof < 3; ++hoof) {
          const int along = hoof * 5 + 1, aside = hoof % 2 ? 4 : 9;
          if (down && !across) print(sheet, x + aside, y + along - 1);
          if (across && !down) print(sheet, x + along, y + aside);
        }
        if (down == across) {  // from one side of the cell to the next
          print(sheet, x + (column == 0 ? 11 : column == 2 ? 3 : 5), y + 6);
          print(sheet, x + 8, y + (row == 0 ? 11 : row == 2 ? 1 : 8));
        }
      }
  });
}

// What runs through the middle of the cells of a trail, from side to side. `stroke` draws a pixel's length of it,
// `along` pixels into the cell whose corner is x, y.
using Stroke = std::function<void(Canvas& sheet, int x, int y, int along, bool across)>;

void make_trail(Workshop& workshop, const std::string& name, const Stroke& stroke) {
  workshop.draw("spr_tiles_" + name, 1, 4 * cell, 5 * cell, 0, 0, [&](Canvas& sheet, int) {
    for (int row = 0; row < 4; ++row)
      for (int column = 0; column < 4; ++column) {
        const bool right = column < 2, left = column == 1 || column == 2, down = row < 2, up = row == 1 || row == 2;
        for (int along = 0; along < cell; ++along) {
          const bool first_half = along < 10, second_half = along >= 6;
          if ((first_half && left) || (second_half && right)) stroke(sheet, column * cell, row * cell, along, true);
          if ((first_half && up) || (second_half && down)) stroke(sheet, column * cell, row * cell, along, false);
        }
      }
  });
}

// A blood vessel under the skin of the floor.
void vein(Canvas& sheet, int x, int y, int along, bool across) {
  using palette::blood;
  const int aside = 7 + int(std::round(std::sin(along * 0.3927) * 1.5));
  x += across ? along : aside, y += across ? aside : along;
  sheet.rect(x, y, across ? 1 : 3, across ? 3 : 1, blood[3]);
  sheet.put(x + (across ? 0 : 1), y + (across ? 1 : 0), blood[4]);
}

// Something heavy was dragged here: it has dried, and two heels have left their scratches.
void drag_mark(Canvas& sheet, int x, int y, int along, bool across) {
  for (int aside = 3; aside < 13; ++aside) {
    const bool heel = aside == 5 || aside == 10;
    if (Dice(std::uint64_t(along / 3 * 53 + aside * 197 + across)).chance(heel ? 0.85 : 0.4))
      sheet.put(x + (across ? along : aside), y + (across ? aside : along), between(palette::blood, heel ? 1.5 : 0.9));
  }
}

// A painted line that leads workers to their places, worn by as many hooves.
void marking(Canvas& sheet, int x, int y, int along, bool across) {
  for (int aside = 6; aside < 10; ++aside) {
    const int to_x = x + (across ? along : aside), to_y = y + (across ? aside : along);
    if (Dice(std::uint64_t(to_x / 2 * 71 + to_y / 2 * 313)).chance(0.78))
      sheet.put(to_x, to_y, between(palette::brass, aside == 6 ? 2.1 : 1.6));
  }
}

// A cart's track: a sleeper every eight pixels, and two worn rails on them.
void rails(Canvas& sheet, int x, int y, int along, bool across) {
  for (int aside = 1; aside < 15; ++aside) {
    const int to_x = x + (across ? along : aside), to_y = y + (across ? aside : along);
    const bool rail = aside == 4 || aside == 11, below = aside == 5 || aside == 12;
    if (rail || below)
      sheet.put(to_x, to_y, between(palette::iron, rail ? 3.2 : 0.5));
    else if (along % 8 > 2 && along % 8 < 6)
      sheet.put(to_x, to_y, between(palette::wood, along % 8 == 3 ? 2.4 : 1.6));
  }
}

// ---- Stairs ---------------------------------------------------------------------------------------

// Three columns (left, middle, right) by three rows (top, repeatable middle, foot) for each material, steps
// running across; then the same turned for stairs that lead sideways.
void make_stairs(Workshop& workshop, const std::string& name, const Ramp& ramp) {
  workshop.draw("spr_tiles_stairs_" + name, 1, 6 * cell, 3 * cell, 0, 0, [&](Canvas& sheet, int) {
    for (int row = 0; row < 3; ++row)
      for (int column = 0; column < 3; ++column) {
        fill_cell(sheet, column, row, [&](int x, int y) {
          if (column == 0 && x < 3) return ramp[x == 0 ? 0 : x == 1 ? 3 : 1];
          if (column == 2 && x > 12) return ramp[x == 15 ? 0 : x == 13 ? 3 : 1];
          int step = y % 8;
          double up = (2 - row) * 0.18;  // steps sink into the dark
          return step < 1   ? between(ramp, 2.9 - up)
                 : step < 4 ? between(ramp, 2.2 - up)
                 : step < 7 ? between(ramp, 1.3 - up)
                            : ramp[0];
        });
        fill_cell(sheet, 3 + column, row, [&](int x, int y) {
          if (row == 0 && y < 3) return ramp[y == 0 ? 0 : y == 1 ? 3 : 1];
          if (row == 2 && y > 12) return ramp[y == 15 ? 0 : y == 13 ? 3 : 1];
          int step = x % 8;
          return step < 1   ? between(ramp, 2.8)
                 : step < 6 ? between(ramp, 2.0)
                 : step < 7 ? between(ramp, 1.2)
                            : ramp[0];
        });
      }
  });
}

}  // namespace

void make_tiles(Workshop& workshop) {
  using namespace palette;
  auto floor = [&](const std::string& name, const Floor& draw) { make_floor(workshop, name, draw); };
  floor("wood", [](Canvas& c, Dice& d, int v) { boards(c, d, v, wood, 1.45); });
  floor("oldwood", [](Canvas& c, Dice& d, int v) { boards(c, d, v, earth, 1.5); });
  floor("parquet", [](Canvas& c, Dice& d, int v) { parquet(c, d, v, wood, 1.65); });
  floor("stone", [](Canvas& c, Dice& d, int v) { slabs(c, d, v, stone, 1.45); });
  floor("tiles", [](Canvas& c, Dice& d, int v) { chequers(c, d, v, quiet(bone), 1.45, stone, 1.0); });
  floor("bath", [](Canvas& c, Dice& d, int v) { chequers(c, d, v, quiet(snow, 0.3), 1.1, quiet(frost, 0.6), 1.2); });
  floor("earth", [](Canvas& c, Dice& d, int v) {
    ground(c, d, v, earth, 1.45, 0, earth, 3);
    if (v >= 4) pebbles(c, d, v - 3, stone);
  });
  floor("grass", [](Canvas& c, Dice& d, int v) {
    ground(c, d, v, leaf, 1.25, 3, leaf, 5);
    if (v == 7) c.put(5, 6, bone[3]), c.put(11, 10, bone[3]);
  });
  // Nothing dark lies on it: the only marks in the snow are somebody's tracks.
  floor("snow", [](Canvas& c, Dice& d, int v) { ground(c, d, v, snow, 1.75, 0, snow, 9); });
  floor("metal", [](Canvas& c, Dice& d, int v) { plates(c, d, v, iron, 1.5); });
  floor("rust", [](Canvas& c, Dice& d, int v) { plates(c, d, v, rusty(), 1.35); });
  floor("rock", [](Canvas& c, Dice& d, int v) {
    ground(c, d, v, quiet(earth, 0.25), 1.5, 0, earth, 21);
    if (v >= 4) pebbles(c, d, v - 2, earth);
  });
  floor("slate", [](Canvas& c, Dice& d, int v) {
    ground(c, d, v, slate(), 1.5, 0, stone, 27);
    if (v >= 4) pebbles(c, d, v - 3, slate());
    if (v == 7) c.put(4, 5, frost[3]), c.put(11, 9, frost[2]);
  });
  floor("nave", [](Canvas& c, Dice& d, int v) { chequers(c, d, v, stone, 1.9, quiet(stone, 0.2), 1.15); });
  floor("hell", [](Canvas& c, Dice& d, int v) { flesh_floor(c, d, v, 13); });

  auto wall = [&](const std::string& name, const Top& top, const Face& draw) { make_wall(workshop, name, top, draw); };
  wall("mansion", {wood},
       [](Canvas& c, Dice& d, Part p, int k) { papered(c, d, p, k, quiet(blood, 0.3), 1.35, wood, true); });
  wall("study", {wood}, [](Canvas& c, Dice& d, Part p, int k) { papered(c, d, p, k, quiet(leaf), 1.5, wood, true); });
  wall("house", {earth}, [](Canvas& c, Dice& d, Part p, int k) { papered(c, d, p, k, cloth, 1.6, earth, false); });
  wall("planks", {wood}, [](Canvas& c, Dice& d, Part p, int k) { planked(c, d, p, k, wood, 1.6); });
  wall("stone", {stone}, [](Canvas& c, Dice& d, Part p, int k) { bricked(c, d, p, k, stone, 1.6, 8, 16); });
  wall("brick", {quiet(copper)},
       [](Canvas& c, Dice& d, Part p, int k) { bricked(c, d, p, k, quiet(copper), 1.1, 4, 8); });
  wall("tiled", {stone}, [](Canvas& c, Dice& d, Part p, int k) { glazed(c, d, p, k, quiet(snow, 0.25), quiet(frost)); });
  wall("metal", {iron}, [](Canvas& c, Dice& d, Part p, int k) { riveted(c, d, p, k, iron); });
  wall("hell", {blood}, grown);
  wall("rust", {rusty()}, [](Canvas& c, Dice& d, Part p, int k) { riveted(c, d, p, k, rusty()); });
  wall("rock", {earth, true}, [](Canvas& c, Dice& d, Part p, int k) { raw_rock(c, d, p, k, earth, 1.75, copper); });
  wall("slate", {slate(), true}, [](Canvas& c, Dice& d, Part p, int k) { raw_rock(c, d, p, k, slate(), 1.6, frost); });
  wall("hedge", {leaf, true, rgb(0x0b1512)}, [](Canvas& c, Dice& d, Part p, int k) { hedge(c, d, p, k, leaf, 1.7); });
  wall("theatre", {wood}, [](Canvas& c, Dice& d, Part p, int k) {
    papered(c, d, p, k, quiet(magic, 0.3), 1.35, quiet(brass, 0.3), true);
  });

  make_patch(workshop, "carpet_red", carpet(blood));
  make_patch(workshop, "carpet_green", carpet(leaf));
  make_patch(workshop, "carpet_violet", carpet(magic));
  make_patch(workshop, "path", [](int x, int y, int edge) {
    if (ragged(x, y, edge) < 1) return clear;
    int row = y / 5, shift = row % 2 * 4, px = (x + shift) % 8, py = y % 5;
    if (px == 7 || py == 4) return between(earth, 0.9);
    return between(stone, py == 0 ? 2.4 : 1.75 + Dice(std::uint64_t(row * 5 + (x + shift) / 8)).between(-0.25, 0.25));
  });
  make_patch(workshop, "dirt", [](int x, int y, int edge) {
    if (ragged(x, y, edge) < 2) return clear;
    return between(earth, 1.4 + std::round(kit::noise(x / 4.0, y / 4.0, 4, 4) * 3 - 1.5) * 0.14);
  });
  // Shallow: the stones on its ground are seen.
  make_patch(workshop, "water", [](int x, int y, int edge) {
    int rim = ragged(x, y, edge);
    if (rim < 1) return clear;
    if (rim < 3) return between(earth, 0.7);
    bool ripple = (y % 8 == 3 && (x + y / 8 * 5) % 16 < 5) || (y % 8 == 6 && (x + 9) % 16 < 3);
    if (ripple) return mix(between(frost, 1.6), between(stone, 2), 0.4);
    bool pebble = Dice(std::uint64_t(x / 2 * 71 + y / 2 * 313)).chance(0.12);
    return mix(between(frost, 0.6), between(stone, pebble ? 1.9 : 1), rim < 6 ? 0.55 : 0.35);
  });
  // Water that no light reaches: it gives nothing back but a wet rim and a ripple.
  make_patch(workshop, "blackwater", [](int x, int y, int edge) {
    int rim = edge == 16 ? 16 : edge - int(kit::noise(x / 4.0, y / 4.0, 8, 4) * 3.4);
    if (rim < 0) return clear;
    if (rim < 1) return between(earth, 0.5);
    if (rim < 2) return between(stone, 1.3);
    if (rim < 5) return rgb(0x11141f);
    bool ripple = y % 8 == 3 && (x + y / 8 * 5) % 16 < 5;
    return ripple ? rgb(0x1b2338) : y % 8 < 4 ? rgb(0x0b0d18) : rgb(0x090b14);
  });
  // Looking down into the works.
  make_patch(workshop, "pit", [](int x, int y, int edge) {
    if (edge < 3) return (x + y) / 4 % 2 ? between(brass, edge == 0 ? 2.4 : 1.7) : between(iron, 0.6);
    if (edge == 3) return iron[3];
    if (edge < 6) return ink;
    if (x == 7 || x == 8) return between(copper, x == 7 ? 0.9 : 0.4);
    return y % 8 == 2 ? between(iron, 0.8) : y % 8 == 3 ? ink : rgb(0x0c0d15);
  });
  // A drop with a boarded edge: before a stage, round an open grave.
  make_patch(workshop, "trench", [](int, int y, int edge) {
    if (edge < 2) return between(wood, edge == 0 ? 2.6 : 1.8);
    if (edge == 2) return ink;
    return edge < 7 && y % 4 == 0 ? between(wood, 0.3) : rgb(0x0b0910);
  });
  // Boards that somebody fell through. Their stumps are of different lengths, and bright where they broke.
  make_patch(workshop, "brokenboards", [](int x, int y, int edge) {
    const int board = y / 8, splinter = int(Dice(std::uint64_t(y * 37 + (x < 8))).whole(0, 2));
    const int stump = (x < 8) == (board == 0) ? 2 + splinter : 5 + splinter;
    if (edge < stump) return clear;
    if (edge == stump) return between(wood, 2.7);
    if (edge == stump + 1) return ink;
    return y % 8 == 3 && x % 8 < 4 ? rgb(0x1b2338) : rgb(0x090b14);
  });
  make_tracks(workshop);
  make_trail(workshop, "veins", vein);
  make_trail(workshop, "drag", drag_mark);
  make_trail(workshop, "marking", marking);
  make_trail(workshop, "rails", rails);
  make_stairs(workshop, "wood", wood);
  make_stairs(workshop, "stone", stone);
  make_stairs(workshop, "metal", iron);
}

}  // namespace world

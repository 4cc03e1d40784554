// The player's layers put together as the game does it: the six known looks, and below them every mane (left), every
// pair of wings and every tail (right), standing, from four sides, on a man and on a woman.
//
//     player_sheet ASSETS OUT.png
#include "kit/palette.h"
#include "kit/png_file.h"

#include <iostream>

namespace {

using namespace kit;

struct Look {
  bool female = false, hooves = false, horn = false;
  int wings = 0, mane = 0, tail = 0;
  std::uint32_t coat = 0xbbb9be, coat_edge = 0x83828c, hair = 0x8a4a30, hair_edge = 0, wing = 0x6090c0, iris = 0x3060ff;
};

constexpr Look known[] = {
    {true, false, true, 0, 13, 6, 0x5a5a5a, 0x0f0f0f, 0x020101, 0x020101, 0x5a5a5a, 0xff0000},
    {false, false, false, 2, 14, 7, 0x202020, 0x000000, 0x970000, 0xd50000, 0xd50000, 0x00ba1a},
    {true, false, false, 2, 16, 9, 0xd6eadf, 0x9fc7aa, 0xdd485c, 0xc77073, 0xebc6cd, 0xd9ccc4},
    {false, true, false, 0, 18, 10, 0xe7db9a, 0xd3be45, 0x784340, 0x522e2c, 0x000000, 0x96cc63},
    {false, false, true, 0, 19, 11, 0xaead6a, 0x82804d, 0x2d395f, 0x1b1538, 0x000000, 0x556386},
    {false, false, true, 0, 21, 13, 0xbbb9be, 0x83828c, 0x683d47, 0x000000, 0x000000, 0xfff200},
};

Canvas dressed(const std::filesystem::path& sprites, const Look& look) {
  Canvas sheet(320, 160);
  auto lay = [&](const std::string& layer, int frame, std::uint32_t tint) {
    sheet.draw(
        read_png(sprites / ("spr_customplayer_" + layer + ".png")).part(frame * 320, 0, 320, 160).tinted(rgb(tint)), 0,
        0);
  };
  lay("body", look.female, look.coat), lay("body_outline", look.female, look.coat_edge);
  lay("eye", 0, 0xffffff), lay("eye_iris", 0, look.iris);
  if (look.hooves) lay("hooves", 0, look.hair), lay("hooves_outline", 0, look.hair_edge);
  lay("death", 0, 0xffffff);
  if (look.mane) lay("mane", look.mane, look.hair), lay("mane_outline", look.mane, look.hair_edge);
  if (look.tail) lay("tail", look.tail, look.hair), lay("tail_outline", look.tail, look.hair_edge);
  if (look.wings) lay("wings", look.wings - 1, look.wing), lay("wings_outline", look.wings - 1, look.coat);
  if (look.horn) lay("horn", 0, look.coat), lay("horn_outline", 0, look.coat_edge);
  lay("gore", 0, 0xffffff);
  return sheet;
}

}  // namespace

int main(int argc, char** argv) try {
  if (argc != 3) {
    std::cerr << "usage: player_sheet ASSETS OUT.png\n";
    return 2;
  }
  const std::filesystem::path sprites = std::filesystem::path(argv[1]) / "sprites";
  constexpr int manes = 22, wings = 4, tails = 14, known_height = 480, cell = 32;
  Canvas sheet(640, known_height + manes * cell, palette::stone[1]);
  for (int number = 0; number < 6; ++number)
    sheet.draw(dressed(sprites, known[number]), number % 2 * 320, number / 2 * 160);
  const auto show = [&](Look look, int column, int row) {
    for (const bool female : {false, true}) {
      look.female = female;
      const Canvas figure = dressed(sprites, look);
      for (int facing = 0; facing < 4; ++facing)
        sheet.draw(figure.part(cell, facing * cell, cell, cell), column * 320 + (female * 4 + facing) * cell,
                   known_height + row * cell);
    }
  };
  const auto with = [](int Look::*part, int style) {
    Look look;
    look.*part = style;
    return look;
  };
  for (int mane = 0; mane < manes; ++mane) show(with(&Look::mane, mane), 0, mane);
  for (int pair = 1; pair <= wings; ++pair) show(with(&Look::wings, pair), 1, pair - 1);
  for (int tail = 1; tail < tails; ++tail) show(with(&Look::tail, tail), 1, wings + tail - 1);
  write_png(argv[2], sheet.scaled(2));
  return 0;
} catch (const std::exception& fault) {
  std::cerr << "player_sheet: " << fault.what() << '\n';
  return 1;
}

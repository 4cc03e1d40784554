// The player's layers put together as the game does it, in the six known looks and a few mixed ones.
//
//     player_sheet ASSETS OUT.png
#include "kit/dice.h"
#include "kit/palette.h"
#include "kit/png_file.h"

#include <iostream>

namespace {

using namespace kit;

struct Look {
  bool female, hooves, horn;
  int wings, mane, tail;
  std::uint32_t coat, coat_edge, hair, hair_edge, wing, iris;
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
  Canvas sheet(640, 640, palette::stone[1]);
  for (int number = 0; number < 6; ++number)
    sheet.draw(dressed(sprites, known[number]), number % 2 * 320, number / 2 * 160);
  // one standing figure for each mane and each tail, in colours of chance
  Dice dice("looks");
  for (int style = 1; style < 22; ++style) {
    auto color = [&] { return std::uint32_t(dice.next() & 0xffffff) | 0x404040; };
    std::uint32_t coat = color(), hair = color();
    Canvas look = dressed(sprites, {style % 2 == 0, style % 3 == 0, style % 4 == 0, style % 5, style, 1 + style % 13,
                                    coat, coat >> 2 & 0x3f3f3f, hair, hair >> 2 & 0x3f3f3f, coat, color()});
    for (int facing = 0; facing < 4; ++facing)
      sheet.draw(look.part(32, facing * 32, 32, 32), (style - 1) * 30, 490 + facing * 36);
  }
  write_png(argv[2], sheet.scaled(2));
  return 0;
} catch (const std::exception& fault) {
  std::cerr << "player_sheet: " << fault.what() << '\n';
  return 1;
}

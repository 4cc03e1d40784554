// The languages of the game, as flags of 32 by 20 pixels
#include "menus.h"

#include "art.h"

using namespace kit;

namespace {

// Each edge is computed from the whole size, so rounding leaves neither gaps nor overlaps. Three
// stripes on 20 rows begin at 0, 6 and 13 and get 6, 7 and 7 rows.
void stripes(Canvas& canvas, std::initializer_list<Color> colors, bool upright = false) {
  int index = 0, count = int(colors.size());
  for (Color color : colors) {
    int size = upright ? canvas.width() : canvas.height(), from = size * index / count, to = size * (index + 1) / count;
    if (upright)
      canvas.rect(from, 0, to - from, canvas.height(), color);
    else
      canvas.rect(0, from, canvas.width(), to - from, color);
    ++index;
  }
}

// Cloth in a light wind, with a dark edge
void finish(Canvas& canvas) {
  // The sine repeats about every 15 pixels along a row, and the share of y slants the folds. Only
  // its crests and troughs change the colour.
  canvas.each([](int x, int y, Color color) {
    double fold = std::sin((x + y * 0.35) * 0.42);
    return fold > 0.6 ? mix(color, palette::white, 0.14) : fold < -0.6 ? mix(color, palette::ink, 0.22) : color;
  });
  // Framed after the folds, so the edge keeps one even colour.
  canvas.frame(0, 0, canvas.width(), canvas.height(), palette::ink);
}

// The painter lays flat colours only, as finish always follows it. The frame number is ignored, so
// frames of one flag look alike.
void flag(Album& album, const std::string& code, const std::function<void(Canvas&)>& paint) {
  album.draw("spr_flag" + code, [&](Canvas& canvas, int) {
    paint(canvas);
    finish(canvas);
  });
}

}  // namespace

void draw_flags(Album& album) {
  constexpr Color white = rgb(0xf2f2ee), red = rgb(0xc8202f), blue = rgb(0x1f3d8c);
  flag(album, "UK", [=](Canvas& canvas) {
    canvas.fill(blue);
    // Scaling by 19/31 leads the diagonal from corner to corner: x = 0 gives y = 0 and x = 31
    // gives 19. The mirrored x draws the other one.
    for (int x = 0; x < 32; ++x) {
      int y = x * 19 / 31;
      for (int thick = -2; thick <= 2; ++thick) canvas.put(x, y + thick, white), canvas.put(31 - x, y + thick, white);
    }
    for (int x = 0; x < 32; ++x) {
      int y = x * 19 / 31;
      canvas.put(x, y, red), canvas.put(31 - x, y, red);
    }
    // The upright cross comes last to cover the middle of the diagonals, white before red so that
    // a white border remains.
    canvas.rect(12, 0, 8, 20, white), canvas.rect(0, 6, 32, 8, white);
    canvas.rect(14, 0, 4, 20, red), canvas.rect(0, 8, 32, 4, red);
  });
  flag(album, "US", [=](Canvas& canvas) {
    // Ten stripes two pixels high, starting with red.
    for (int y = 0; y < 20; ++y) canvas.rect(0, y, 32, 1, y / 2 % 2 ? white : red);
    canvas.rect(0, 0, 15, 11, blue);
    // Every other row of stars starts one pixel further right, at 3 instead of 2.
    for (int y = 2; y < 10; y += 2)
      for (int x = 2 + y / 2 % 2; x < 14; x += 3) canvas.put(x, y, white);
  });
  flag(album, "RU", [=](Canvas& canvas) { stripes(canvas, {white, rgb(0x2a50a8), red}); });
  flag(album, "FR", [=](Canvas& canvas) { stripes(canvas, {rgb(0x2a3f94), white, rgb(0xe03a42)}, true); });
  flag(album, "DE", [=](Canvas& canvas) { stripes(canvas, {rgb(0x1c1a20), rgb(0xd01c24), rgb(0xf4c42a)}); });
  flag(album, "HG", [=](Canvas& canvas) { stripes(canvas, {red, white, rgb(0x3f7a4c)}); });
  flag(album, "PL", [=](Canvas& canvas) { stripes(canvas, {white, rgb(0xd6253f)}); });
  flag(album, "UA", [=](Canvas& canvas) { stripes(canvas, {rgb(0x2a66c4), rgb(0xf6d338)}); });
  flag(album, "CZ", [=](Canvas& canvas) {
    stripes(canvas, {white, red});
    canvas.polygon({{0, 0}, {16, 10}, {0, 20}}, blue);
  });
  flag(album, "ES", [=](Canvas& canvas) {
    // Naming yellow twice makes the middle stripe double: 5, 10 and 5 rows.
    stripes(canvas, {red, rgb(0xf4c02a), rgb(0xf4c02a), red});
    canvas.draw(pixels("H.H.H rrrrr rErEr rrrrr .rrr."), 7, 7);
  });
  flag(album, "NO", [=](Canvas& canvas) {
    canvas.fill(red);
    // The blue bars are 2 wide inside white ones of 6, leaving 2 pixels of white on either side.
    canvas.rect(8, 0, 6, 20, white), canvas.rect(0, 7, 32, 6, white);
    canvas.rect(10, 0, 2, 20, blue), canvas.rect(0, 9, 32, 2, blue);
  });
  flag(album, "BY", [=](Canvas& canvas) {
    canvas.rect(0, 0, 32, 13, red), canvas.rect(0, 13, 32, 7, rgb(0x2f8a4a));
    canvas.rect(1, 0, 5, 20, white);
    // The pattern repeats every four rows and moves up a row with each column away from the
    // middle, which makes nested chevrons.
    for (int y = 0; y < 20; ++y)
      for (int x = 0; x < 5; ++x)
        if ((std::abs(x - 2) + y) % 4 < 2) canvas.put(1 + x, y, red);
  });

  // Under a flag: frame 0 for the language in use, frame 1 for the one under the pointer
  album.draw("spr_langSelection", [](Canvas& canvas, int frame) {
    canvas.rect(2, 2, 28, 2, frame ? palette::bone[3] : palette::blood[4]);
    canvas.polygon({{12, 2}, {20, 2}, {16, -2}}, frame ? palette::bone[3] : palette::blood[4]);
  });
  album.draw("spr_langbutton", [](Canvas& canvas, int frame) {
    canvas.rect(0, 0, 16, 16, frame ? palette::blood[1] : palette::cloth[0]);
    canvas.frame(0, 0, 16, 16, frame ? palette::blood[4] : palette::cloth[4]);
    // A tick, tinted by frame so that it stands out on either background.
    canvas.draw(
        pixels("..........w .........ww w.......ww. ww.....ww.. .ww...ww... ..ww.ww.... ...www..... ....w......")
            .tinted(frame ? palette::white : palette::toxin[4]),
        2, 4);
  });
}

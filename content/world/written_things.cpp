// Things too small and too soft for a model: they are written pixel by pixel.
#include "parts.h"

#include <array>

namespace world {

using namespace kit;

namespace {

// Five letters for the five tones of a ramp, the darkest first; "K" is ink and "." stays empty.
struct Tones {
  // The runs of five that start at these letters must not overlap, nor take in 'K' or '.', or one
  // letter would be put twice.
  char darkest;
  Ramp ramp;
};

// The text has no line breaks, so `width` must be the length of its rows, or the picture shears.
// With width 19, character 25 of the coat lands at x 6, y 1; it is a '2', the third tone of cloth.
// A letter outside the runs puts nothing, so whatever was written there before shows through.
void written(Canvas& canvas, int left, std::string_view pixels, int width, const Ramp& leaves = palette::leaf) {
  // `leaves` changes the run from 'k' to 'o' and no other, so a second plant can have other leaves
  // and keep its pot.
  const std::array tones{Tones{'0', palette::cloth}, Tones{'A', palette::stone}, Tones{'a', palette::wood},
                         Tones{'f', palette::earth}, Tones{'k', leaves},         Tones{'u', palette::blood}};
  for (int i = 0; i < static_cast<int>(pixels.size()); ++i) {
    const char letter = pixels[static_cast<std::size_t>(i)];
    const int x = left + i % width, y = i / width;
    if (letter == 'K') canvas.put(x, y, palette::ink);
    // The distance from the darkest letter is the index into the ramp: 'D' - 'A' is 3, the fourth
    // tone of stone.
    for (const Tones& five : tones)
      if (letter >= five.darkest && letter < five.darkest + 5) canvas.put(x, y, five.ramp[letter - five.darkest]);
  }
}

// One takes it for somebody who waits.
constexpr std::string_view coat_on_its_stand =
    "..................."
    "......11111........"
    ".....1211110......."
    ".....1211100......."
    ".....xwwwwwv......."
    "...0111111111100..."
    "..................."
    ".........d........."
    ".......44432......."
    ".....444431332....."
    "....34434133222...."
    "...3343342133221..."
    "..343313342113221.."
    "..343213333103122.."
    "..343213333013122.."
    "..343213334013122.."
    "..343213333013122.."
    "..343213333013122.."
    "..343213334013122.."
    "..343213333013122.."
    "..343213333013122.."
    "..333213334013112.."
    "..233213333013112.."
    "..233113333013111.."
    "..222113333013111.."
    "..443113333013332.."
    "....313333301322..."
    "....3333333013322.."
    "....33333330132...."
    "....33333330132...."
    "....33333330132...."
    "....33333330132...."
    "....33333330132...."
    "....33333330132...."
    "....33333330132...."
    "....33333330132...."
    "....33333330132...."
    "....33333330122...."
    "....22222220122...."
    ".........dc........"
    ".........dc........"
    ".........dc........"
    ".........dc........"
    ".........dc........"
    ".........dc........"
    ".......eddccb......"
    ".....edd.dc.ccb...."
    "....ed...dc...cb..."
    "...................";

// The neck is broken, and the head lies on the noose.
constexpr std::string_view hanged_one =
    ".....e...."
    ".....d...."
    ".....e...."
    ".....d...."
    ".....e...."
    ".....d...."
    "..D..e...."
    "..DD.dd..."
    "..EDDed10."
    ".DEEDCe110"
    ".EKKDCd110"
    ".EEDDCe10."
    ".EDDCded0."
    ".EDC.CDC10"
    ".EDC.CDC0."
    ".KDC.CDC0."
    "..C..CDC.."
    "....CDDDC."
    "...DDEDDCC"
    "...DKDEDKC"
    "...DKDEDKC"
    "...DKDEDKB"
    "...CKDEDKB"
    "...CKDDDKB"
    "...CKDDDKB"
    "...KKDDDKK"
    "....CDDCC."
    "....CDCCC."
    "....DC.CB."
    "....DC.CB."
    "....EC.CB."
    "....DC.CB."
    "....DC.CB."
    "....CC.BB."
    "....DC.CB."
    "....KK.KK."
    "....KK.KK."
    ".........."
    "..........";

// Nobody has watered it for months.
constexpr std::string_view thirsty_plant =
    ".............."
    ".............."
    "......ji......"
    "....jjiijj...."
    "...ji.ji.ij..."
    "..ji..ji..ij.."
    "..j..ij.i..j.."
    ".oi..j..ji.i.."
    ".nj.ij...i.jn."
    ".nm.no...i.on."
    "..m.nm..no.nm."
    "..l.m...nm.m.."
    "....l...m....."
    ".....j.ji....."
    "..EEEEEEEED..."
    "..EDDDDDDDC..."
    "...BBBBBBB...."
    "...EDDDDDC...."
    "...EDDDDDC...."
    "...EDDDDCC...."
    "....EDDDC....."
    "....DDDDC....."
    "..............";

}  // namespace

// Sizes are stated twice, once for the canvas and once as the row length for written(), and both
// must fit the text. The origin of the coat, row 47, is the row where the feet of the stand end.
void make_written_things(Workshop& workshop) {
  workshop.draw("spr_cycler_hanger", 1, 19, 49, 10, 47, [](Canvas& c, int) {
    written(c, 0, coat_on_its_stand, 19);
    c.outline(palette::ink);
  });
  // The origin is not at the feet here: column 5 is that of the rope, and 13 rows of the picture
  // lie above the origin.
  workshop.draw("spr_illusionary_hangman", 1, 10, 39, 5, 13, [](Canvas& c, int) {
    written(c, 0, hanged_one, 10);
    c.outline(palette::ink);
  });
  // The rows end at 22 but the origin is at 43, so the lower edge of the picture is 20 pixels
  // above the point where the plant is placed.
  workshop.draw("spr_illusionary_tablePlantA", 1, 14, 23, 7, 43, [](Canvas& c, int) {
    written(c, 0, thirsty_plant, 14);
    c.outline(palette::ink);
  });
  workshop.draw("spr_illusionary_twoPlants", 1, 24, 23, 12, 23, [](Canvas& c, int) {
    written(c, 0, thirsty_plant, 14);
    // The second plant starts at column 10 and is 14 wide, which fills the 24 columns. It shares
    // columns 10 to 13 with the first and is written over it, so the order decides which one is in
    // front. Its leaves take the tones of earth.
    written(c, 10, thirsty_plant, 14, palette::earth);
    c.outline(palette::ink);
  });
}

}  // namespace world

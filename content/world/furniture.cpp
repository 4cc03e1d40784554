// The furniture kit: every cabinet, table, chair and shelf is a few calls of the makers below. Furniture
// stands with its front edge on the origin's row.
#include "kit/dice.h"
#include "parts.h"
#include "workshop.h"

namespace world {

using namespace kit;

namespace {

using palette::wood, palette::brass, palette::iron;

// ---- Tables and seats -----------------------------------------------------------------------------

void table(Solid& s, double wide, double deep, double high, const Ramp& ramp, const Ramp* linen = nullptr) {
  // Both pairs of legs sit one unit inside the top's edge. For a width of 48 they cover -23 to -21
  // and 21 to 23 under a top from -24 to 24. They stop at high - 2, where the 2-thick top begins,
  // so `high` is the height of the finished surface.
  for (double x : {-wide / 2 + 1, wide / 2 - 3})
    for (double y : {-deep + 1, -3.0}) s.box(x, y, 0, 2, 2, high - 2, ramp);
  s.box(-wide / 2, -deep, high - 2, wide, deep, 2, Stuff(ramp, 0, 0.04));
  // The cloth lies one unit above `high` and hangs one unit past the back and front. The second
  // box is the fall in front, 7 tall, so that it reaches from high - 6 up to the cloth's own upper
  // face and closes the corner. Anything set on a table with linen must start at high + 1.
  if (linen) {
    s.box(-wide / 2 + 3, -deep - 1, high, wide - 6, deep + 2, 1, *linen);
    s.box(-wide / 2 + 3, 0, high - 6, wide - 6, 1, 7, Stuff(*linen, -1));
  }
}

void chair(Solid& s, const Ramp& frame, const Ramp& seat, double high = 18) {
  for (double x : {-6.0, 4.0}) {
    s.box(x, -2, 0, 2, 2, 7, frame);
    // The rear legs run the full height and double as the posts of the back, while the front ones
    // end at 7, where the seat rests on them.
    s.box(x, -11, 0, 2, 2, high, frame);
  }
  s.box(-6, -11, 7, 12, 11, 2, frame);
  s.box(-5, -9, 9, 10, 8, 1, seat);
  s.box(-6, -11, high - 7, 12, 2, 7, frame);
  // The back is two deep, from y -11 to -9, so its visible layer is y -10, and the upholstery goes
  // there, one unit short of the frame at the top and two at each side.
  s.paint(-4, -10, high - 6, 8, 1, 4, seat);
}

void armchair(Solid& s, double wide, const Ramp& ramp, double high = 16) {
  double left = -wide / 2;
  s.box(left, -14, 1, wide, 14, 7, ramp);
  s.shape(
      {left, -16, 1}, {left + wide, -11, high},
      [=](double x, double y, double z) {
        // Across the width this runs from -1 to 1, and its sixth power keeps the top of the back
        // nearly flat before it drops at the corners. With a height of 19 the limit is 19 in the
        // middle, about 18.94 halfway out and 15 at the very edge.
        double across = (x - left) / wide * 2 - 1;
        return y > -16 && y < -11 && x > left && x < left + wide && z > 1 &&
               z < high - 2 * std::pow(std::abs(across), 6) * 2;
      },
      ramp, true);
  for (double x : {left, left + wide - 4}) {
    s.box(x, -14, 1, 4, 14, 10, ramp);
    // The roll is centred on the 4-wide arm and on its upper face at z 11, so half of it rises
    // above the box as a rounded rest.
    s.rod({x + 2, -13, 11}, {x + 2, -1, 11}, 2.3, Stuff(ramp, 0));
  }
  // Cushions come every 10 units, 9 wide, and the last is cut to end at the inner face of the
  // right arm. At a width of 46 they start at -19, -9, 1 and 11, and the fourth is only 7.5 wide,
  // from 11.5 to 19. Stopping 6 short of the edge avoids a sliver of a cushion.
  for (double x = left + 4; x < left + wide - 6; x += 10)
    s.box(x + 0.5, -11, 8, std::min(9.0, left + wide - 4 - x - 0.5), 10, 2, Stuff(ramp, 1));
  for (double x : {left, left + wide - 2}) s.box(x, -2, 0, 2, 2, 1, wood);
}

// ---- Books ------------------------------------------------------------------------------------------

void books(Solid& s, double x, double y, double z, double wide, double high, Dice& dice) {
  const Ramp covers[] = {palette::blood, palette::leaf, palette::frost, wood, palette::cloth, brass, palette::magic};
  // Fills the row from left to right until less than a book's minimum thickness is left. Thickness
  // and height are drawn before the roll for a gap, so even a gap uses up those draws. Changing
  // their order deals different books to every case that shares this code.
  for (double at = x; at < x + wide - 1;) {
    double thick = dice.whole(1, 2), tall = high - dice.whole(0, 2);
    if (dice.chance(0.12)) {
      at += 2;
      continue;
    }
    // The range of the roll must follow the length of `covers`: seven ramps, indices 0 to 6.
    const Ramp& cover = covers[dice.whole(0, 6)];
    // The thickness is clipped to the space that remains, so a 2-thick book at the end does not
    // run into the side of the case.
    s.box(at, y, z, std::min(thick, x + wide - at), 3, tall, Stuff(cover, dice.whole(-1, 0)));
    if (dice.chance(0.4)) s.paint(at, y + 2, z + tall - 3, thick, 1, 1, brass);
    at += thick;
  }
}

void bookcase(Solid& s, double wide, double high, const Ramp& ramp, Dice& dice) {
  s.box(-wide / 2, -8, 0, wide, 8, high, ramp);
  s.box(-wide / 2 - 1, -9, high, wide + 2, 10, 2, ramp);
  // One shelf for about 11 units of height, stretched to fill the case. A height of 42 gives 3
  // shelves spaced 13 apart, with openings at z 3 to 14, 16 to 27 and 29 to 40, which leaves
  // boards of 2 between them.
  int shelves = int(high / 11);
  double each = (high - 3) / shelves;
  for (int shelf = 0; shelf < shelves; ++shelf) {
    double z = 2 + shelf * each;
    // The order matters: the niche is cut first, then its back is darkened, then the books go in,
    // for a later cut would take them out again. The cut runs to y 1, past the front face at 0, so
    // the niche is open. Books are 3 deep from y -5 and so stand 2 behind the front, with one unit
    // of air above the tallest.
    s.cut(-wide / 2 + 2, -5, z + 1, wide - 4, 6, each - 2);
    s.box(-wide / 2 + 2, -6, z + 1, wide - 4, 1, each - 2, Stuff(ramp, -2));
    books(s, -wide / 2 + 2, -5, z + 1, wide - 4, each - 3, dice);
  }
}

void papers_pile(Solid& s, double wide, double deep, int sheets, const Ramp& ramp, Dice& dice) {
  // Each sheet is one unit thick and slips a little sideways or backward, but not forward, so the
  // pile keeps behind the origin's row. The top sheet fills z sheets - 1, which is where callers
  // must paint the print.
  for (int sheet = 0; sheet < sheets; ++sheet)
    s.box(-wide / 2 + dice.whole(-1, 1), -deep + dice.whole(-1, 0), sheet, wide, deep, 1,
          Stuff(ramp, sheet % 2 ? 0 : -1));
}

}  // namespace

void make_furniture(Workshop& workshop) {
  using namespace palette;
  // The models below capture these local ramps by reference, so they have to be run before this
  // function returns.
  const Ramp oak = ramp_of(rgb(0x4e3326)), pine = ramp_of(rgb(0x8a6440)), red_cloth = ramp_of(rgb(0x7c2e34)),
             green_cloth = ramp_of(rgb(0x4c5e3c));
  const Ramp linen = bone_white(), black = ink_ramp();

  make_cabinet(workshop, "interact_tumba", 12, {24, 12, 18, wood, 0, 2});
  make_cabinet(workshop, "interact_minitumba", 1, {16, 10, 14, wood, 1, 1});
  make_cabinet(workshop, "interact_medtumba", 10, {20, 8, 26, linen, 2, 0, iron},
               [](Solid& s) { s.paint(-1, -1, 19, 2, 1, 4, blood), s.paint(-2, -1, 20, 4, 1, 2, blood); });
  // The things on top start at z 16, the same figure as the height in the braces. Change one and
  // the other has to follow, or they float or sink.
  make_cabinet(workshop, "interact_tableMap", 12, {36, 16, 16, oak, 0, 1}, [&](Solid& s) {
    s.box(-12, -14, 16, 20, 11, 1, bone);
    s.paint(-9, -11, 16, 8, 1, 1, blood), s.paint(-2, -11, 16, 1, 5, 1, blood), s.paint(1, -8, 16, 4, 1, 1, earth);
    s.drum(13, -10, 16, 1.5, 3, black);
    s.rod({13, -10, 18}, {16, -12, 24}, 0.6, linen);
  });
  make_cabinet(workshop, "cycler_sideboard", 1, {44, 12, 20, oak, 4, 1}, [&](Solid& s) {
    s.drum(-12, -6, 20, 3, 6, frost, 2);
    s.box(4, -8, 20, 10, 5, 1, linen);
  });
  make_cabinet(workshop, "cycler_organizerA", 1, {14, 10, 24, pine, 0, 4});
  make_cabinet(workshop, "cycler_organizerBig", 1, {30, 10, 30, pine, 0, 5});
  // A side view is the front model turned a quarter about the origin. Its width of 20 then lies
  // along y from -10 to 10, and the shift of -9 brings it to -19 to 1, close to the origin's row
  // again.
  workshop.build("spr_cycler_tumbaSide", [](Solid& s) {
    Solid front;
    cabinet(front, {20, 12, 18, wood, 0, 2});
    s.add(front, 0, -9, 0, 90);
  });
  workshop.build(
      "spr_cycler_kitchenWallTumbaA",
      [&](Solid& s) {
        cabinet(s, {28, 8, 18, linen, 2});
      },
      9);

  workshop.build("spr_cycler_mansionBooks", 6, [&](Solid& s, int frame) {
    // The frame number is part of the dice's name, so each of the six frames gets its own
    // arrangement of books in the same case.
    Dice dice("books" + std::to_string(frame));
    bookcase(s, 32, 42, oak, dice);
  });
  workshop.build("spr_cycler_guestroomTumba", [&](Solid& s) {
    Dice dice("guestroom");
    bookcase(s, 24, 32, pine, dice);
  });

  workshop.build("spr_cycler_tableLibrary", [&](Solid& s) { table(s, 48, 22, 13, oak, &red_cloth); });
  workshop.build("spr_cycler_tableJournal", [&](Solid& s) {
    Dice dice("journal");
    table(s, 28, 14, 8, wood);
    s.box(-9, -10, 8, 7, 5, 1, linen), s.box(-7, -9, 9, 7, 5, 1, Stuff(frost, -1));
    s.drum(6, -7, 8, 2, 2, linen);
  });
  // A museum's: what lies in it is seen through the panes.
  workshop.mask("spr_glassCase", "box:0,20,35,45");
  // Nothing fills the panes: between the posts there are only thin glints, and that is what lets
  // the contents show. Base, posts and rails come first and the ink frame last, so that it closes
  // the edges over them.
  workshop.draw("spr_glassCase", 1, 36, 46, 18, 44, [](Canvas& c, int) {
    c.box(1, 34, 34, 11, 3, wood);
    for (int x : {1, 33}) c.rect(x, 6, 2, 28, brass[2]), c.rect(x, 6, 1, 28, brass[3]);
    c.rect(1, 4, 34, 3, brass[2]), c.rect(1, 4, 34, 1, brass[4]), c.rect(1, 32, 34, 2, brass[1]);
    for (int pane = 0; pane < 3; ++pane) c.line(6 + pane * 4, 16 - pane * 3, 10 + pane * 5, 8, snow[3]);
    c.line(24, 30, 30, 22, snow[2]);
    c.frame(0, 3, 36, 43, ink);
  });
  // Eggs over a flame, and put aside.
  workshop.draw("spr_fryingPan", 2, 24, 16, 8, 13, [](Canvas& c, int frame) {
    // The flames are drawn before the pan, which then hides their upper ends, and the outline
    // comes last to go round whatever the frame holds. The second frame differs only in having no
    // fire.
    if (frame == 0)
      for (int flame : {1, 4, 7, 10, 13}) c.rect(flame, 10, 2, 5, frost[3]), c.rect(flame, 12, 2, 2, frost[4]);
    c.ellipse(8, 8, 7, 4, iron[1]), c.ellipse(8, 7, 6, 3, iron[0]), c.rect(15, 6, 7, 2, wood[3]);
    for (int yolk : {5, 10}) c.ellipse(yolk, 7, 2.4, 1.6, snow[4]), c.rect(yolk - 1, 6, 2, 1, brass[4]);
    c.outline(ink);
  });
  // Steam curls up from the pan while it fries.
  workshop.draw("spr_fryingSteam", 8, 16, 28, 8, 27, [](Canvas& c, int frame) {
    for (int curl : {4, 10})
      for (int y = 2; y < 22; ++y) {
        const int sway = int(std::lround(1.5 * std::sin(y * 0.5 + curl)));
        // Each curl is a column of dashes, 5 rows drawn and 3 left open. Every frame moves the
        // pattern up one row: the left curl has a dash on rows 4 to 8 in frame 0 and 3 to 7 in
        // frame 1. The period of 8 equals the number of frames, so the loop has no jump.
        if ((y + frame + curl) % 8 < 5) c.rect(curl + sway, y, y < 9 ? 1 : 2, 1, snow[3]);
      }
  });
  // Set, with its jaws apart, and sprung.
  workshop.draw("spr_mousetrap", 2, 22, 16, 11, 13, [](Canvas& c, int frame) {
    c.ellipse(11, 8, 4, 2.4, wood[2]), c.rect(10, 7, 2, 2, brass[4]);
    // Open, twelve teeth stand a twelfth of a turn apart (0.5236 radians) on an ellipse, the first
    // at x 20, y 8. Sprung, seven of them form a straight row from x 4 to 16 with bloodied tips.
    for (int tooth = 0; tooth < (frame ? 7 : 12); ++tooth) {
      double a = tooth * 0.5236;
      int x = frame ? 4 + tooth * 2 : int(11 + 9 * std::cos(a)), y = frame ? 8 : int(8 + 5.4 * std::sin(a));
      c.rect(x, y, 2, 1, iron[3]), c.rect(x, y - 2, 1, 2, frame ? blood[3] : iron[4]);
    }
    c.outline(ink);
  });
  auto dining_chair = [&](Solid& s) { chair(s, oak, red_cloth, 20); };
  workshop.build("spr_cycler_diningChairF", dining_chair);
  workshop.build("spr_cycler_diningChairB", [&](Solid& s) {
    Solid front;
    dining_chair(front);
    // The half turn about the origin puts the chair, 11 deep, at y 0 to 11, and the shift of -11
    // returns it to -11 to 0. If the depth in chair() changes, this number must too.
    s.add(front, 0, -11, 0, 180);
  });
  workshop.build("spr_cycler_redChairR", [&](Solid& s) {
    Solid front;
    armchair(front, 20, red_cloth, 19);
    s.add(front, 0, -9, 0, 90);
  });
  workshop.build("spr_cycler_Deevan", [&](Solid& s) { armchair(s, 46, green_cloth, 17); });
  workshop.build("spr_cycler_pillowChairA", [&](Solid& s) {
    s.drum(0, -7, 1, 7, 5, magic);
    s.ball(0, -7, 6, 7, 7, 3, Stuff(magic, 0));
    s.box(-1, -8, 8, 2, 2, 1, brass);
  });
  workshop.build("spr_cycler_mansionTaburet", [&](Solid& s) {
    table(s, 13, 11, 9, wood);
    s.box(-5, -10, 9, 10, 9, 1, red_cloth);
  });
  workshop.build("spr_cycler_pianoChair", [&](Solid& s) {
    // Foot, stem and seat are stacked, each starting at the height where the one below ends: 0, 1
    // and 8.
    s.drum(0, -6, 0, 4, 1, black);
    s.drum(0, -6, 1, 1.2, 7, black);
    s.drum(0, -6, 8, 6, 2, red_cloth);
  });
  workshop.build("spr_cycler_lavkaF", [&](Solid& s) {
    for (int x : {-18, 15}) s.box(x, -9, 0, 3, 9, 7, iron), s.box(x, -10, 0, 3, 2, 15, iron);
    for (int y : {-8, -5, -2}) s.box(-20, y, 7, 40, 2, 1, wood);
    for (int z : {10, 13}) s.box(-20, -9, z, 40, 1, 2, wood);
  });
  workshop.build("spr_cycler_lavkaL", [&](Solid& s) {
    // The side view is built directly, not by turning the front one, since this bench is 34 long
    // and not 40. The planks keep the same heights: the seat at 7, the back at 10 and 13.
    for (int y : {-32, -5}) s.box(-5, y, 0, 9, 3, 7, iron), s.box(-6, y, 0, 2, 3, 15, iron);
    for (int x : {-4, -1, 2}) s.box(x, -34, 7, 2, 34, 1, wood);
    for (int z : {10, 13}) s.box(-6, -34, z, 1, 34, 2, wood);
  });

  workshop.build("spr_cycler_bed1", [&](Solid& s) {
    s.box(-13, -38, 0, 26, 38, 7, oak);
    s.box(-14, -40, 0, 28, 3, 20, oak);
    s.paint(-11, -38, 9, 22, 1, 8, wood);
    s.box(-12, -37, 7, 24, 36, 3, linen);
    // The blanket is one unit wider than the mattress on each side and starts within its
    // thickness, so it wraps over the edges. It ends at y -26 and leaves the head of the bed bare
    // for the pillow.
    s.box(-13, -26, 8, 26, 25, 3, Stuff(red_cloth, 0, 0.03));
    s.paint(-13, -26, 10, 26, 3, 1, linen);
    s.ball(0, -32, 11, 9, 3.5, 2.5, linen);
    s.box(-14, -2, 0, 28, 3, 10, oak);
  });
  workshop.build("spr_cycler_piano", [&](Solid& s) {
    s.box(-22, -14, 0, 44, 13, 26, black);
    s.box(-23, -15, 26, 46, 15, 2, Stuff(black, 1));
    s.box(-22, -1, 11, 44, 6, 3, black);
    s.box(-20, 0, 14, 40, 5, 1, linen);
    // Of every seven steps the third and the seventh get no black key, which gives the groups of
    // two and three of a real keyboard.
    for (int key = 0; key < 14; ++key)
      if (key % 7 != 2 && key % 7 != 6) s.paint(-18 + key * 2.7, 0, 14, 1, 3, 1, black);
    s.box(-7, -1, 18, 14, 1, 7, linen);
    for (int x : {-6, 1})
      for (int z : {20, 22}) s.paint(x, -1, z, 5, 1, 1, black);
    for (int x : {-21, 18}) s.box(x, 2, 0, 3, 3, 11, black);
  });

  // Paper, boxes, presents
  workshop.build("spr_cycler_pravda", [&](Solid& s) {
    Dice d("pravda");
    papers_pile(s, 14, 10, 9, linen, d);
    s.paint(-5, -9, 8, 9, 2, 1, blood);
    s.paint(-5, -6, 8, 9, 1, 1, stone);
    s.paint(-5, -4, 8, 9, 1, 1, stone);
  });
  workshop.build("spr_cycler_gazetaBig", [&](Solid& s) {
    Dice d("gazeta");
    papers_pile(s, 18, 12, 16, linen, d);
    s.paint(-6, -10, 15, 11, 2, 1, black);
    s.paint(-6, -6, 15, 6, 4, 1, stone);
    s.rod({0, 0, 0}, {0, 0, 16}, 0.8, earth);
  });
  struct Crate {
    const char* name;
    double wide, deep, high;
    Ramp ramp;
    // Picks the finish: 0 is a taped carton, 1 a boarded crate, 2 a crate with a diagonal brace as
    // well.
    int kind;
  };
  const Ramp card = ramp_of(rgb(0x8c6e48));
  for (const Crate& crate : {Crate{"A", 20, 16, 14, card, 0},
                             {"B", 18, 14, 16, wood, 1},
                             {"C", 26, 16, 12, wood, 1},
                             {"D", 14, 12, 11, card, 0},
                             {"E", 20, 16, 22, oak, 2}})
    workshop.build(std::string("spr_cycler_box") + crate.name, [&](Solid& s) {
      s.box(-crate.wide / 2, -crate.deep, 0, crate.wide, crate.deep, crate.high, Stuff(crate.ramp, 0, 0.04));
      if (crate.kind == 0) {
        s.paint(-crate.wide / 2, -crate.deep / 2 - 1, crate.high - 1, crate.wide, 2, 1, bone);
        s.paint(-1, -crate.deep, crate.high - 1, 1, crate.deep, 1, Stuff(crate.ramp, -2));
        s.paint(3, -1, 3, 4, 1, 3, Stuff(crate.ramp, -1));
        return;
      }
      for (double z = 4; z < crate.high; z += 5)
        s.paint(-crate.wide / 2, -1, z, crate.wide, 1, 1, Stuff(crate.ramp, -2));
      // The battens stand at y 0, one unit in front of the body, so they hide the ends of the
      // seams painted on its outer layer at y -1.
      for (double x : {-crate.wide / 2, crate.wide / 2 - 3}) s.box(x, 0, 0, 3, 1, crate.high, Stuff(crate.ramp, 1));
      for (double z : {0.0, crate.high - 3}) s.box(-crate.wide / 2, 0, z, crate.wide, 1, 3, Stuff(crate.ramp, 1));
      if (crate.kind == 2)
        for (double step = 0; step < crate.high - 6; ++step)
          s.box(-crate.wide / 2 + 3 + step * (crate.wide - 8) / (crate.high - 6), 0, 3 + step, 2, 1, 1,
                Stuff(crate.ramp, 1));
      for (double y = -crate.deep + 3; y < 0; y += 4)
        s.paint(-crate.wide / 2, y, crate.high - 1, crate.wide, 1, 1, Stuff(crate.ramp, -1));
    });
  auto present = [](Solid& s, double x, double y, double z, double wide, double high, const Ramp& paper,
                    const Ramp& ribbon) {
    s.box(x - wide / 2, y - wide * 0.7, z, wide, wide * 0.7, high, paper);
    // Both ribbon regions reach beyond the box and take its full height, so the bands cross on top
    // and run down the sides. The depth is 0.7 of the width: a present 20 wide is 14 deep, and its
    // crosswise band lies at y -8 to -6.
    s.paint(x - 1, y - wide, z, 2, wide + 1, high, ribbon);
    s.paint(x - wide, y - wide * 0.35 - 1, z, wide * 2, 2, high, ribbon);
    for (int side : {-1, 1}) s.ball(x + side * 2, y - wide * 0.35, z + high + 1, 2, 1.2, 1.4, Stuff(ribbon, 1));
  };
  workshop.build("spr_cycler_giftA", [&](Solid& s) { present(s, 0, 0, 0, 14, 10, blood, brass); });
  workshop.build("spr_cycler_giftB", [&](Solid& s) { present(s, 0, 0, 0, 11, 14, frost, bone); });
  workshop.build("spr_cycler_giftsA", [&](Solid& s) {
    present(s, -8, -4, 0, 14, 11, leaf, blood);
    present(s, 8, -2, 0, 12, 8, blood, brass);
    present(s, 0, 1, 0, 9, 6, magic, bone);
    // This one stands on the second present, whose top is at z 8, and its footprint fits inside
    // that one's.
    present(s, 7, -4, 8, 8, 5, frost, bone);
  });
  workshop.build("spr_event_gift", 2, [&](Solid& s, int frame) {
    if (frame == 0) return present(s, 0, 0, 0, 20, 15, blood, brass);
    s.box(-10, -14, 0, 20, 14, 13, blood);
    // Hollows the box from above and leaves walls of 1 and a floor of 3. The lid is a separate
    // solid because it has to be turned by 20 degrees before it is laid beside the box.
    s.cut(-9, -13, 3, 18, 12, 12);
    s.paint(-1, -1, 0, 2, 1, 13, brass);
    Solid lid;
    lid.box(-11, -7, 0, 22, 14, 3, blood), lid.paint(-1, -8, 0, 2, 16, 3, brass);
    s.add(lid, 15, 2, 0, 20);
    for (int spark = 0; spark < 8; ++spark)
      s.box(-8 + spark * 2, -10 + spark % 3 * 3, 12 + spark % 4 * 2, 1, 1, 1, Stuff::glow(spark % 2 ? fire : frost, 4));
  });
  workshop.build("spr_cycler_stolenBags", [&](Solid& s) {
    for (auto [x, y, r] : {std::tuple{-9.0, -5.0, 8.0}, {8.0, -6.0, 7.0}, {0.0, -3.0, 6.0}}) {
      // The sack's centre is lower than its vertical radius, so its belly reaches the ground with
      // a broad base. The neck starts at 1.5 r, still inside the ball, and the slightly wider band
      // around it reads as a tie.
      s.ball(x, y, r * 0.8, r, r * 0.8, r * 0.9, Stuff(earth, 1, 0.05));
      s.drum(x, y, r * 1.5, 2, 3, Stuff(earth, 1), 3);
      s.drum(x, y, r * 1.5, 2.3, 1, bone);
    }
    s.rod({9, -4, 12}, {12, -3, 18}, 0.8, brass);
  });
}

}  // namespace world

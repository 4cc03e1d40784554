// The small things that lie about, stand on tables and hang on walls.
#include "kit/dice.h"
#include "parts.h"
#include "workshop.h"

namespace world {

using namespace kit;

namespace {

using namespace palette;

void plate(Solid& s, double x, double y, double radius = 5) {
  s.drum(x, y, 0, radius, 1, bone_white());
  s.drum(x, y, 1, radius, 0.6, bone_white());
  s.cut({x - radius, y - radius, 1}, {x + radius, y + radius, 2},
        [=](double px, double py, double) { return std::hypot(px - x, py - y) < radius - 1.2; });
}

void bottle(Solid& s, double x, const Ramp& glass, double high, double radius = 2.2) {
  s.drum(x, -2, 0, radius, high * 0.6, glass);
  s.drum(x, -2, high * 0.6, radius, high * 0.15, glass, 1);
  s.drum(x, -2, high * 0.75, 1, high * 0.25, glass);
}

void book(Solid& s, double x, double y, double z, double wide, double deep, const Ramp& cover) {
  s.box(x, y, z, wide, deep, 3, cover);
  s.paint(x + 1, y + deep - 1, z + 1, wide - 1, 1, 1, bone);
  s.paint(x + 2, y + 2, z + 2, wide - 4, 1, 1, brass);
}

// A framed picture on the wall; `inside` paints its canvas.
void framed(Workshop& workshop, const std::string& sprite, int frames, int width, int height, const Ramp& frame,
            const std::function<void(Canvas&, int frame)>& inside) {
  workshop.draw(sprite, frames, width, height, [&](Canvas& canvas, int index) {
    canvas.rect(1, 1, width - 2, height - 2, frame[2]);
    canvas.rect(1, 1, width - 2, 1, frame[4]);
    canvas.rect(1, 1, 1, height - 2, frame[3]);
    canvas.rect(1, height - 2, width - 2, 1, frame[1]);
    Canvas picture(width - 6, height - 6, ink);
    inside(picture, index);
    canvas.draw(picture, 3, 3);
    canvas.outline(ink);
  });
}

void portrait(Canvas& c, const Ramp& coat, const Ramp& ground) {
  c.fill(ground[1]);
  double x = c.width() / 2.0;
  c.ball(x, c.height() * 0.95, c.width() * 0.36, c.height() * 0.35, coat);
  c.ball(x, c.height() * 0.45, c.width() * 0.24, c.height() * 0.24, flesh);
  c.rect(int(x - c.width() * 0.2), int(c.height() * 0.12), 1, 2, flesh[3]);
  c.rect(int(x + c.width() * 0.14), int(c.height() * 0.12), 1, 2, flesh[3]);
  c.put(int(x) - 2, int(c.height() * 0.43), ink), c.put(int(x) + 1, int(c.height() * 0.43), ink);
}

// Curtains: folds of cloth from a rod.
void curtain(Solid& s, const Ramp& ramp, double from, double to, bool tied) {
  for (double x = from; x < to; ++x) {
    double fold = std::sin(x * 1.3);
    double low = tied ? 4 + std::abs(x - (from + to) / 2) * 0.2 : 1;
    s.box(x, fold > 0 ? -1 : -2, low, 1, fold > 0 ? 2 : 1, 31 - low,
          Stuff(ramp, fold > 0.6    ? 1
                      : fold < -0.5 ? -1
                                    : 0));
  }
  s.rod({from - 2, -1, 32}, {to + 2, -1, 32}, 1.1, brass);
}

// Words that somebody scrawled on the floor
void scrawl(Workshop& workshop, const std::string& name, std::string_view text, Color color,
            const std::function<void(Canvas&, int x)>& sign = {}) {
  int letters = int(text.size()) * 8, width = letters + 22;
  workshop.draw("spr_illusionary_" + name, 1, width, 18, [&](Canvas& canvas, int) {
    Canvas small(int(text.size()) * 4, 5);
    write(small, 0, 0, text, color);
    Dice dice(name);
    for (int y = 0; y < 10; ++y)
      for (int x = 0; x < letters; ++x)
        if (!small.at(x / 2, y / 2).empty() && !dice.chance(0.03))
          canvas.put(x + 1, y + 3 + (x / 8 % 2), mix(color, ink, dice.between(0, 0.3)));
    if (sign) sign(canvas, letters + 3);
  });
}

}  // namespace

void make_small_things(Workshop& workshop) {
  const Ramp white = bone_white(), black = ink_ramp(), oak = ramp_of(rgb(0x4e3326)), tin = iron;
  auto thing = [&](const std::string& name, const std::function<void(Solid&)>& model, int lift = 0) {
    workshop.build("spr_illusionary_" + name, model, lift);
  };

  // Books and papers
  thing("bookA", [&](Solid& s) { book(s, -5, -7, 0, 10, 7, blood); });
  thing("bookB", [&](Solid& s) { book(s, -5, -7, 0, 10, 7, frost); });
  thing("booksA", [&](Solid& s) {
    book(s, -6, -8, 0, 11, 8, leaf), book(s, -5, -8, 3, 10, 7, blood), book(s, -4, -7, 6, 9, 6, wood);
  });
  thing("booksB", [&](Solid& s) {
    book(s, -8, -8, 0, 10, 7, magic), book(s, 1, -6, 0, 8, 6, copper), book(s, -6, -8, 3, 10, 7, cloth);
  });
  thing("note", [&](Solid& s) {
    s.box(-4, -6, 0, 8, 6, 1, white);
    for (int y : {-5, -3}) s.paint(-3, y, 0, y == -3 ? 4 : 6, 1, 1, stone);
  });
  thing("notepad", [&](Solid& s) {
    s.box(-4, -7, 0, 8, 7, 2, white), s.paint(-4, -7, 0, 8, 1, 2, blood);
    for (int y : {-5, -3}) s.paint(-3, y, 1, 6, 1, 1, frost);
    s.rod({5, -6, 1}, {7, -1, 1}, 0.6, brass);
  });
  thing("papers", [&](Solid& s) {
    Dice d("papers");
    for (int sheet = 0; sheet < 6; ++sheet) {
      Solid page;
      page.box(-4, -3, 0, 8, 6, 1, Stuff(white, -(sheet % 2))), page.paint(-2, -1, 0, 4, 1, 1, stone);
      s.add(page, d.whole(-7, 7), -d.whole(4, 10), sheet / 3, d.whole(-50, 50));
    }
  });
  thing("scroll", [&](Solid& s) {
    s.box(-5, -7, 0, 10, 7, 1, bone), s.rod({-6, -7, 1}, {6, -7, 1}, 1.4, bone),
        s.rod({-6, 0, 1}, {6, 0, 1}, 1.4, bone), s.paint(-3, -5, 0, 6, 1, 1, blood), s.paint(-3, -3, 0, 4, 1, 1, blood);
  });
  thing("tablePaper", [&](Solid& s) {
    s.box(-5, -6, 0, 7, 5, 1, white), s.box(-1, -5, 0, 7, 5, 1, Stuff(white, -1)), s.paint(1, -3, 0, 4, 1, 1, stone);
  });
  thing("tableItem", [&](Solid& s) {
    s.drum(0, -3, 0, 3, 1, brass), s.rod({0, -3, 1}, {0, -3, 4}, 0.8, brass),
        s.ball(0, -3, 8, 4, 4, 4, Stuff(frost, 0)), s.paint(-3, -8, 7, 5, 9, 2, leaf);
  });

  // What stands on a table has its origin on the floor, where the table's front edge is: the game sorts
  // things by that, so a plate laid on a table is drawn over it.
  constexpr int table_top = -20;
  auto on_table = [&](const std::string& name, const std::function<void(Solid&)>& model) {
    thing(name, model, table_top);
  };
  on_table("tablePlate", [&](Solid& s) { plate(s, 0, -5); });
  on_table("tablePlateSoup", [&](Solid& s) {
    plate(s, 0, -5), s.drum(0, -5, 1, 3.8, 0.6, Stuff(leaf, 1)), s.box(-1, -6, 1, 2, 1, 1, white);
  });
  on_table("borsh", [&](Solid& s) {
    plate(s, 0, -5), s.drum(0, -5, 1, 3.8, 0.6, Stuff(blood, 0)), s.box(-1, -6, 1, 2, 2, 1, bone_white());
  });
  on_table("meat", [&](Solid& s) {
    plate(s, 0, -5), s.ball(0, -5, 2, 3.2, 2.4, 2, Stuff(flesh, -1)), s.rod({2, -4, 3}, {6, -3, 3}, 0.8, bone);
  });
  on_table("tableSoup", [&](Solid& s) {
    s.drum(0, -6, 0, 5.5, 6, tin, 6),
        s.cut({-7, -13, 4}, {7, 1, 7},
              [](double x, double y, double z) { return z > 4 && std::hypot(x, y + 6) < 4.8; }),
        s.drum(0, -6, 4, 4.8, 1, Stuff(leaf, 1));
    for (int x : {-8, 6}) s.box(x, -7, 3, 2, 2, 1, black);
  });
  thing("tableCake", [&](Solid& s) {
    s.drum(0, -6, 0, 7, 1, white), s.drum(0, -6, 1, 5.5, 5, copper), s.drum(0, -6, 5, 5.7, 1.5, white);
    for (int i = 0; i < 5; ++i)
      s.box(std::cos(i * 1.26) * 3.5 - 0.5, -6.5 + std::sin(i * 1.26) * 3.5, 6, 1, 1, 2, Stuff::glow(blood, 3));
    burn(s, {0, -6, 10}, 1.6, 1);
  });
  on_table("tableTangerines", [&](Solid& s) {
    plate(s, 0, -5);
    for (auto [x, y, z] : {std::tuple{-2, -6, 2}, {2, -6, 2}, {0, -4, 2}, {0, -5, 5}})
      s.ball(x, y, z, 2, 2, 2, Stuff(fire, 0));
    s.box(0, -5, 7, 2, 1, 1, leaf);
  });
  on_table("tableVodka", [&](Solid& s) {
    bottle(s, 0, Stuff(frost, 1).ramp, 13), s.paint(-3, -5, 2, 6, 6, 4, white), s.paint(-2, -1, 3, 3, 2, 1, blood),
        s.drum(5, -2, 0, 1.5, 3, frost);
  });
  on_table("tableVase", [&](Solid& s) {
    s.drum(0, -4, 0, 2, 3, copper, 4), s.drum(0, -4, 3, 4, 4, copper, 2), s.drum(0, -4, 7, 1.6, 3, copper, 2.6),
        s.rod({3, -4, 3}, {3, -4, 8}, 0.8, copper);
  });
  on_table("tablePhoto", [&](Solid& s) {
    s.box(-4, -2, 0, 8, 1, 9, brass), s.paint(-3, -2, 1, 6, 1, 7, white), s.paint(-1, -2, 2, 3, 1, 3, cloth),
        s.paint(-1, -2, 5, 2, 1, 2, flesh), s.rod({0, -5, 0}, {0, -2, 6}, 0.6, black);
  });
  on_table("teaCup", [&](Solid& s) {
    s.drum(0, -4, 0, 4, 1, white), s.drum(0, -4, 1, 2, 4, white, 2.8), s.drum(0, -4, 4, 2, 1, wood),
        s.box(3, -5, 2, 2, 1, 2, white);
  });
  on_table("wineglass", [&](Solid& s) {
    s.drum(0, -2, 0, 2.2, 1, frost), s.rod({0, -2, 0}, {0, -2, 4}, 0.6, Stuff(frost, 1)),
        s.drum(0, -2, 4, 1.4, 4, Stuff(frost, 1), 2.4), s.drum(0, -2, 5, 2, 1.5, blood);
  });
  on_table("salt", [&](Solid& s) {
    s.drum(-2, -2, 0, 1.6, 4, white), s.drum(-2, -2, 4, 1.4, 1, tin), s.drum(3, -2, 0, 1.6, 4, Stuff(copper, 0)),
        s.drum(3, -2, 4, 1.4, 1, tin);
  });
  on_table("salfetkas", [&](Solid& s) {
    s.box(-4, -3, 0, 8, 3, 1, wood);
    for (int i = 0; i < 4; ++i) s.box(-3, -3 + i * 0.6, 1, 6, 1, 5 - i % 2, Stuff(white, -(i % 2)));
  });
  on_table("forks", [&](Solid& s) {
    for (int x : {-3, 0, 3}) {
      s.rod({double(x), 0, 0}, {double(x), -6, 0}, 0.6, Stuff(tin, 1));
      for (int tine : {-1, 1})
        if (x != 3) s.box(x + tine * 0.8 - 0.5, -9, 0, 1, 3, 1, Stuff(tin, 1));
    }
    s.ball(3, -8, 0, 1.6, 2, 1, Stuff(tin, 1));
  });
  for (auto [kind, ramp, label] :
       {std::tuple{'A', leaf, bone}, {'B', blood, brass}, {'C', frost, bone}, {'D', copper, leaf}})
    thing(std::string("can") + kind, [&](Solid& s) {
      s.drum(0, -3, 0, 3, kind == 'C' ? 5 : 8, ramp), s.paint(-4, -7, 2, 8, 8, kind == 'C' ? 1 : 3, label),
          s.drum(0, -3, kind == 'C' ? 5 : 8, 3, 1, tin);
      if (kind == 'D') s.drum(0, -3, 9, 2.4, 1, blood);
    });
  for (bool second : {false, true})
    thing(second ? "potionB" : "potionA", [&](Solid& s) {
      const Ramp& brew = second ? magic : toxin;
      s.ball(0, -3, 4, 4, 3.4, 4, Stuff(frost, 0)), s.paint(-4, -7, 1, 8, 8, 3, Stuff(brew, 1));
      s.drum(0, -3, 7, 1.3, 3, Stuff(frost, 1)), s.drum(0, -3, 10, 1.7, 1.5, wood);
      s.box(-2, 0, 5, 1, 1, 2, Stuff::glow(brew, 4));
    });
  workshop.build(
      "spr_illusionary_winebottle", 6,
      [&](Solid& s, int frame) {
        const Ramp green = ramp_of(rgb(0x3c5c3a));
        if (frame == 0)
          return bottle(s, 0, green, 14), s.paint(-3, -5, 3, 6, 6, 4, bone), s.drum(0, -2, 13, 1.2, 2, blood);
        Dice d("shards");
        s.drum(0, -2, 0, 2.2, 3, green);
        puddle(s, 1, -2, 2 + frame * 1.3, Stuff(blood, -1));
        for (int shard = 0; shard < 12; ++shard) {
          double angle = d.between(0, 6.28), far = d.between(1, 2.2) * frame,
                 high = std::max(0.0, d.between(2, 9) + frame * 1.5 - frame * frame * 0.9);
          s.box(std::cos(angle) * far, -2 + std::sin(angle) * far * 0.7, high, 2, 1, 1, Stuff(green, 1));
        }
      },
      table_top);

  // Carried on one's head to a table, and fewer with each that is laid there
  constexpr int head = -12;
  workshop.draw("spr_carriedPlates", 6, 14, 20, 8, 31, [](Canvas& c, int laid) {
    for (int i = 0; i < std::max(1, 5 - laid); ++i)
      c.ellipse(7, 16 - i * 2, 5.6, 2.6, bone[1]), c.ellipse(7, 15 - i * 2, 5.6, 2.6, bone_white()[3]);
    c.ellipse(7, 15 - 2 * std::max(0, 4 - laid), 3.4, 1.4, bone_white()[2]);
    c.outline(ink);
  });
  workshop.build(
      "spr_carriedGlasses", 6, [&](Solid& s, int laid) {
        s.box(-1, -9, 0, 13, 9, 1, brass);
        for (int i = 0; i < std::max(1, 5 - laid); ++i) {
          const double x = 1.5 + i % 3 * 4 + i / 3 * 2, y = -6 + i / 3 * 4;
          s.drum(x, y, 1, 0.7, 2, Stuff(frost, 1)), s.drum(x, y, 3, 1.2, 3, Stuff(frost, 1), 1.8);
        }
      },
      head);
  // Over the knees of whoever sits on a sofa
  workshop.draw("spr_blanket", 1, 44, 17, 22, 16, [](Canvas& c, int) {
    c.each([](int x, int y, Color) {
      const int hem = 13 + (x * 5 % 11 > 6) + (x / 9 % 2);
      const bool missing = y < (x < 3 || x > 40 ? 3 : 1) || y > hem || x < 1 || x > 42;
      if (missing) return clear;
      const int shade = y > 9 ? -1 : x % 11 == 4 ? 1 : 0;
      const bool across = x % 8 < 2, down = y % 6 < 2;
      return across && down ? brass[3 + shade] : across || down ? leaf[2 + shade] : blood[3 + shade];
    });
    c.outline(ink);
  });

  // About the house
  thing("aerosol", [&](Solid& s) {
    s.drum(0, -2, 0, 2, 8, Stuff(toxin, 0)), s.drum(0, -2, 8, 1.5, 2, white), s.paint(-2, -4, 3, 4, 5, 2, blood);
  });
  thing("hairBrush", [&](Solid& s) {
    s.rod({-5, -2, 1}, {0, -2, 1}, 0.9, wood), s.ball(3, -2, 1, 3.5, 2, 1.2, wood),
        s.paint(1, -3, 2, 5, 2, 1, ink_ramp());
  });
  thing("pillowA", [&](Solid& s) {
    s.ball(0, -5, 3, 8, 5, 3, Stuff(white, 0)), s.paint(-8, -10, 1, 16, 10, 1, Stuff(white, -1));
  });
  thing("sleepersA", [&](Solid& s) {
    for (int x : {-4, 1}) s.box(x, -7, 0, 3, 7, 1, cloth), s.box(x, -4, 1, 3, 4, 2, blood);
  });
  thing(
      "towel",
      [&](Solid& s) {
        s.rod({-7, 0, 16}, {7, 0, 16}, 0.8, iron), s.box(-5, -1, 3, 10, 2, 13, Stuff(frost, 1)),
            s.paint(-5, -2, 5, 10, 3, 2, white);
      },
      10);
  thing("wood", [&](Solid& s) {
    s.rod({-7, -3, 2}, {6, -2, 2}, 2, wood), s.ball(6.5, -2, 2, 1, 2, 2, Stuff(brass, 0)),
        s.rod({0, -3, 3}, {2, -5, 6}, 0.9, wood);
  });
  thing("trash", [&](Solid& s) {
    s.ball(-4, -4, 2, 2.5, 2.5, 2.2, white), s.box(1, -5, 0, 6, 3, 2, Stuff(copper, 0)), s.drum(-1, -1, 0, 1.6, 3, tin),
        s.box(5, -1, 0, 4, 1, 1, Stuff(leaf, 1)), s.ball(3, -1, 1, 1.6, 1.4, 1.2, Stuff(white, -1));
  });
  workshop.build("spr_illusionary_showel", 9, [&](Solid& s, int frame) {  // swings to and fro, upright in the middle
    double lean = (frame - 4) * 0.2, tip_x = std::sin(lean) * 26, tip_z = 4 + std::cos(lean) * 26;
    s.rod({0, -2, 4}, {tip_x, -2, tip_z}, 0.9, wood), s.rod({tip_x - 2, -2, tip_z}, {tip_x + 2, -2, tip_z}, 0.9, wood);
    s.box(-3, -3, 0, 6, 2, 7, tin), s.cut(-3, -3, 0, 1, 2, 1), s.cut(2, -3, 0, 1, 2, 1);
  });

  // On the wall; the origin is the middle
  thing(
      "wallHanger",
      [&](Solid& s) {
        s.box(-10, 0, 14, 20, 1, 2, wood);
        for (int x : {-8, -3, 2, 7}) s.box(x, 1, 13, 1, 2, 2, brass);
        s.rod({-7, 1, 13}, {-7, 1, 4}, 1.6, cloth, 3.2), s.rod({3, 1, 13}, {3, 1, 6}, 1.2, blood, 2);
      },
      10);
  thing(
      "wallSock",
      [&](Solid& s) {
        s.box(-2, 0, 3, 4, 2, 7, blood), s.box(-2, 0, 1, 6, 2, 3, blood), s.box(-2, 0, 9, 4, 2, 2, bone_white());
      },
      6);
  thing(
      "wallSocks",
      [&](Solid& s) {
        s.rod({-10, 0, 12}, {10, 0, 12}, 0.5, earth);
        for (auto [x, ramp] : {std::pair{-8, blood}, {-1, leaf}, {5, blood}})
          s.box(x, 0, 4, 3, 2, 6, ramp), s.box(x, 0, 2, 5, 2, 3, ramp), s.box(x, 0, 9, 3, 2, 2, bone_white());
      },
      7);
  framed(workshop, "spr_illusionary_wallMirror", 1, 20, 28, brass, [](Canvas& c, int) {
    c.each([&](int x, int y, Color) { return (x + y) % 13 < 3 ? frost[4] : frost[y > c.height() / 2 ? 2 : 3]; });
  });
  framed(workshop, "spr_illusionary_wallCorkboard", 1, 30, 22, wood, [](Canvas& c, int) {
    c.fill(earth[3]);
    for (auto [x, y, wide, high] : {std::array{2, 2, 6, 5}, {10, 3, 5, 7}, {17, 1, 5, 4}, {16, 8, 6, 5}, {3, 9, 5, 4}})
      c.rect(x, y, wide, high, bone[4]), c.rect(x + 1, y + 2, wide - 2, 1, stone[2]), c.put(x + wide / 2, y, blood[3]);
    c.line(5, 2, 12, 3, blood[2]), c.line(12, 3, 19, 8, blood[2]);
  });
  framed(workshop, "spr_illusionary_wallPhotoA", 1, 18, 22, wood, [](Canvas& c, int) { portrait(c, frost, earth); });
  framed(workshop, "spr_illusionary_wallPhotoB", 1, 24, 18, black, [](Canvas& c, int) {
    c.fill(stone[3]);
    for (int x : {4, 9, 14}) c.ball(x, 10, 2.6, 4, cloth), c.ball(x, 5, 1.8, 2, flesh);
  });
  // Five portraits; the eyes of the last one glow where the game puts their lights
  framed(workshop, "spr_illusionary_scarypicture", 5, 22, 28, oak, [](Canvas& c, int frame) {
    const Ramp* coats[] = {&blood, &leaf, &cloth, &frost, &stone};
    portrait(c, *coats[frame], frame == 2 ? stone : frame == 4 ? blood : earth);
    if (frame == 1) c.rect(5, 8, 6, 1, ink);
    if (frame == 2) c.ellipse(8, 11, 1.5, 2.5, ink);
    if (frame == 3)
      for (int y = 9; y < 16; ++y) c.put(6, y, blood[2]), c.put(9, y + 1, blood[2]);
    if (frame == 4)
      c.ball(8, 11, 5, 6, cloth), c.rect(10, 13, 2, 2, fire[4]), c.rect(6, 13, 2, 2, fire[4]), c.rect(6, 17, 5, 1, ink);
  });

  thing(
      "purpleShtoraA", [&](Solid& s) { curtain(s, magic, -15, -5, false), curtain(s, magic, 5, 15, false); }, 18);
  thing(
      "purpleShtoraB", [&](Solid& s) { curtain(s, magic, -15, 15, false); }, 18);
  thing(
      "purpleShtoraC", [&](Solid& s) { curtain(s, magic, -15, -8, true), curtain(s, magic, 8, 15, true); }, 18);
  thing(
      "purpleShtoraD", [&](Solid& s) { curtain(s, magic, -15, 2, false), s.cut(-8, -4, 0, 5, 6, 14); }, 18);

  // What flies and hangs
  thing(
      "bats",
      [&](Solid& s) {
        for (auto [x, z] : {std::pair{-9, 10}, {1, 14}, {10, 8}}) {
          s.ball(x, 0, z, 1.8, 1.4, 2.4, black);
          for (int side : {-1, 1})
            s.rod({double(x), 0, z + 1.0}, {x + side * 5.0, 0, z + 3.0}, 1.3, black, 0.5),
                s.rod({x + side * 5.0, 0, z + 3.0}, {x + side * 6.0, 0, z - 1.0}, 0.6, black);
          for (int eye : {-1, 0}) s.box(x + eye, 2, z + 1, 1, 1, 1, Stuff::glow(blood, 4));
        }
      },
      10);
  // 0 sits and is well; from 1 on it isn't
  workshop.build("spr_cycler_frog", 7, [&](Solid& s, int frame) {
    if (frame == 0) {
      s.ball(0, -4, 3, 5, 4, 3.4, Stuff(toxin, -1)), s.ball(0, -1, 4, 3.4, 2.4, 2.4, Stuff(toxin, 0));
      for (int x : {-3, 2})
        s.box(x, -2, 6, 2, 2, 2, toxin), s.box(x, 0, 6, 1, 1, 1, black),
            s.ball(x * 2 + 1, -3, 1, 2, 3, 1.6, Stuff(toxin, -1));
      return s.paint(-2, 0, 3, 5, 3, 1, Stuff(toxin, -2));
    }
    Dice d("frog");
    puddle(s, 0, -3, 2 + frame * 1.3, Stuff(blood, -1));
    for (int scrap = 0; scrap < 12; ++scrap) {
      double a = d.between(0, 6.28), far = d.between(0.5, 1.8) * frame,
             up = std::max(0.0, d.between(3, 8) * std::sin(std::min(3.1, frame * 0.6)));
      s.ball(std::cos(a) * far, -3 + std::sin(a) * far * 0.6, up + 1, 1.3, 1, 1, Stuff(scrap % 3 ? blood : toxin, 0));
    }
  });
  workshop.build(
      "spr_illusionary_hellChain", 8,
      [&](Solid& s, int frame) {
        double sway = std::sin(frame * 0.785) * 0.09;
        for (int link = 0; link < 15; ++link) {
          double hang = link * 4, x = hang * sway * (1 + link * 0.03);
          if (link % 2)
            s.box(x - 0.5, 0, 62 - hang, 1, 1, 5, Stuff(iron, 1));
          else
            s.box(x - 2, 0, 62 - hang, 4, 1, 5, Stuff(iron, 1)), s.cut(x - 1, 0, 63 - hang, 2, 1, 3);
        }
        double x = 60 * sway * 1.45;
        s.rod({x, 0, 4}, {x + 3, 0, 1}, 0.9, iron), s.rod({x + 3, 0, 1}, {x + 5, 0, 4}, 0.9, Stuff(blood, 1));
      },
      34);

  // Lessons for a beginner, left by those who came before
  const Color chalk = rgb(0xb8b4a8), red = blood[3];
  scrawl(workshop, "run", "RUN!", red);
  scrawl(workshop, "hit", "HIT", chalk,
         [&](Canvas& c, int x) { c.line(x, 14, x + 9, 4, chalk), c.line(x + 1, 9, x + 5, 13, chalk); });
  scrawl(workshop, "shoot", "SHOOT", chalk, [&](Canvas& c, int x) {
    for (int i : {0, 5, 10}) c.line(x + i, 9, x + i + 3, 9, chalk);
    c.line(x + 14, 6, x + 17, 9, chalk), c.line(x + 14, 12, x + 17, 9, chalk);
  });
  scrawl(workshop, "flashligh", "F + LIGHT", chalk, [&](Canvas& c, int x) {
    c.rect(x, 7, 5, 4, chalk), c.line(x + 6, 7, x + 14, 3, chalk), c.line(x + 6, 10, x + 14, 14, chalk);
  });
  scrawl(workshop, "fly", "FLY", chalk, [&](Canvas& c, int x) {
    c.line(x, 7, x + 6, 11, chalk), c.line(x + 6, 11, x + 12, 7, chalk), c.line(x, 4, x + 6, 8, chalk),
        c.line(x + 6, 8, x + 12, 4, chalk);
  });
  scrawl(workshop, "sing", "SING", chalk, [&](Canvas& c, int x) {
    c.line(x + 4, 3, x + 4, 12, chalk), c.rect(x + 1, 11, 4, 3, chalk), c.line(x + 4, 3, x + 10, 5, chalk),
        c.line(x + 10, 5, x + 10, 11, chalk), c.rect(x + 7, 10, 4, 3, chalk);
  });
}

}  // namespace world

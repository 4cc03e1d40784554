// The card of a saved game: where it stands, how hard it is and what marks it carries
#include "menus.h"

#include "faces.h"
#include "fonts.h"
#include "icons.h"
#include "kit/dice.h"
#include "scenery.h"

using namespace kit;

namespace {

const Ramp dusk{{palette::ink, rgb(0x0f1020), rgb(0x1c2238), rgb(0x324260), rgb(0x5f7c9a)}};

void arches(Canvas& canvas, const Ramp& ramp, int count) {
  sky(canvas, ramp, 0.35, 0.12, 3);
  for (int arch = 0; arch < count; ++arch) {
    double x = 128.0 * (arch + 0.5) / count, half = 46.0 / count;
    canvas.rect(int(x - half), 24, int(half * 2), 40, ramp[3]), canvas.ellipse(x, 25, half, 17, ramp[3]);
    canvas.rect(int(x - half) + 2, 24, int(half * 2) - 4, 40, ramp[1]), canvas.ellipse(x, 26, half - 2, 15, ramp[1]);
  }
  canvas.rect(0, 56, 128, 8, ramp[0]);
}

void level_picture(Canvas& canvas, int level) {
  switch (level) {
    case 1:  // intro: lit windows behind a snowy wood
      sky(canvas, dusk, 0.3, 0.9, 5), hills(canvas, 0.3, 5, palette::snow[0], 7);
      mansion(canvas, 70, 52, 0.7, rgb(0x1a2036), 9);
      canvas.rect(0, 52, 128, 12, palette::snow[1]);
      for (int tree : {6, 22, 36, 100, 114, 126})
        fir(canvas, {double(tree), 58.0 + tree % 4}, 30 + tree % 3 * 6, palette::leaf, true);
      break;
    case 2:
      sky(canvas, dusk, 0.2, 0.8), moon(canvas, 24, 16, 7, palette::bone), hills(canvas, 0.2, 6, palette::ink, 3);
      mansion(canvas, 72, 56, 0.95, rgb(0x10111d), 5);
      break;
    case 3:  // industrial: pipes and tanks
      sky(canvas, palette::iron, 0.5, 0.15, 8);
      for (int pipe = 0; pipe < 3; ++pipe)
        canvas.limb({-4, 10.0 + pipe * 11}, {132, 14.0 + pipe * 9}, 3, 3, pipe == 1 ? palette::copper : palette::iron);
      for (int tank = 0; tank < 3; ++tank)
        canvas.limb({24.0 + tank * 40, 38}, {24.0 + tank * 40, 66}, 13, 13,
                    tank == 1 ? palette::brass : palette::stone);
      canvas.ellipse(64, 44, 4, 4, palette::fire[4]);
      break;
    case 4:  // cave
      sky(canvas, palette::earth, 0.5, 0.3, 9);
      for (int spike = 0; spike < 9; ++spike) {
        double x = spike * 16.0 + 2, down = 14 + Dice(std::uint64_t(spike)).whole(0, 18);
        canvas.polygon({{x - 8, 0}, {x + 8, 0}, {x, down}}, palette::earth[0]),
            canvas.polygon({{x, 64}, {x + 16, 64}, {x + 8, 64 - down * 0.6}}, palette::earth[1]);
      }
      canvas.rect(0, 58, 128, 6, palette::frost[1]);
      break;
    case 5:
      sky(canvas, dusk, 0.3, 0.9, 4), moon(canvas, 96, 16, 9, palette::snow),
          dead_tree(canvas, {22, 60}, 52, palette::ink, 6);
      hills(canvas, 0.18, 6, rgb(0x10131a), 5);
      for (int stone = 0; stone < 6; ++stone)
        grave(canvas, 40 + stone * 15, 58 + stone % 2 * 3, 14, palette::stone[stone % 2 + 1], stone % 3 == 1);
      break;
    case 6:  // cathedral: a rose window over the aisle
      arches(canvas, palette::stone, 5);
      canvas.ellipse(64, 20, 13, 13, palette::ink);
      for (int petal = 0; petal < 8; ++petal)
        canvas.ellipse(64 + 8 * std::cos(petal * 0.785), 20 + 8 * std::sin(petal * 0.785), 3.2, 3.2,
                       petal % 2 ? palette::frost[3] : palette::blood[3]);
      canvas.ellipse(64, 20, 3, 3, palette::fire[4]);
      break;
    case 7:  // pandemonium
      sky(canvas, palette::blood, 0.55, 0.2, 6), hills(canvas, 0.3, 26, palette::blood[0], 4);
      for (int pike = 0; pike < 7; ++pike)
        canvas.polygon({{8.0 + pike * 18, 64}, {12.0 + pike * 18, 14.0 + pike % 3 * 9}, {15.0 + pike * 18, 64}},
                       palette::ink);
      draw_eyes(canvas, 64, 20, 5, palette::fire[4]);
      break;
    case 8:  // organ
      arches(canvas, palette::wood, 2);
      for (int pipe = 0; pipe < 15; ++pipe) {
        int tall = 44 - std::abs(pipe - 7) * 3;
        canvas.rect(20 + pipe * 6, 54 - tall, 5, tall, palette::brass[2]),
            canvas.rect(21 + pipe * 6, 54 - tall, 1, tall, palette::brass[4]),
            canvas.rect(21 + pipe * 6, 48, 3, 3, palette::ink);
      }
      break;
    case 9:
      arches(canvas, palette::frost, 3);
      break;
    case 10: {  // final: face to face
      Face_of_fear last;
      last.skin = &palette::flesh, last.mouth = 0.3, last.horn = 0.5, last.light = 0.7;
      sky(canvas, palette::blood, 0.25, 0.1), draw_face(canvas, 64, 40, 30, last);
      break;
    }
    case 12:
      arches(canvas, palette::magic, 4);
      break;
    case 13:  // factory: wheels
      sky(canvas, palette::copper, 0.35, 0.12, 7);
      for (auto [x, y, radius] : {std::array{36, 34, 20}, {78, 22, 13}, {104, 46, 17}}) {
        for (int tooth = 0; tooth < 12; ++tooth)
          canvas.ellipse(x + radius * std::cos(tooth * 0.5236), y + radius * std::sin(tooth * 0.5236), 3, 3,
                         palette::iron[2]);
        canvas.ball(x, y, radius, radius, palette::iron),
            canvas.ellipse(x, y, radius * 0.5, radius * 0.5, palette::copper[1]),
            canvas.ellipse(x, y, 3, 3, palette::iron[4]);
      }
      break;
    case 14:  // crystals
      sky(canvas, palette::magic, 0.25, 0.1, 2);
      for (int crystal = 0; crystal < 9; ++crystal) {
        double x = 8 + crystal * 14, tall = 18 + Dice(std::uint64_t(60 + crystal)).whole(0, 30);
        const Ramp& ramp = crystal % 2 ? palette::frost : palette::magic;
        canvas.polygon({{x - 6, 64}, {x - 4, 64 - tall * 0.7}, {x, 64 - tall}, {x + 1, 64}}, ramp[3]),
            canvas.polygon({{x + 1, 64}, {x, 64 - tall}, {x + 5, 64 - tall * 0.6}, {x + 7, 64}}, ramp[1]);
      }
      break;
    case 15: {  // somebody else's map
      canvas.fill(palette::bone[2]), canvas.frame(3, 3, 122, 58, palette::bone[1]);
      for (auto [x, y, width, height] :
           {std::array{16, 12, 30, 22}, {46, 18, 24, 8}, {70, 10, 36, 30}, {28, 34, 8, 18}, {28, 44, 60, 10}})
        canvas.frame(x, y, width, height, palette::wood[1]);
      canvas.draw(lettering("?", palette::blood[3]).scaled(3), 79, 6);
      break;
    }
    default:
      corridor(canvas, palette::stone, palette::stone, 0.7, 0.9);
      break;
  }
}

// A trophy that is barred, and a masked face: achievements are off, cheats were used
void mark(Canvas& canvas, std::string_view art, const char* word, Color color) {
  canvas.draw(pixels(art), 0, 1);
  canvas.draw(lettering(word, color, Face::mini), 12, -1);
}

}  // namespace

void draw_save_pictures(Album& album) {
  album.draw("spr_data_level", level_picture);
  album.draw("spr_data_level_lant", [](Canvas& canvas, int level) {
    level_picture(canvas, level);
    canvas.each([](int x, int y, Color color) {
      double away = std::hypot(x - 64.0, (y - 36) * 1.3), light = std::clamp(1.15 - away / 46, 0.08, 1.0);
      return mix(palette::ink, multiply(color, rgb(0xffe0a8)), light);
    });
  });
  // Added over the picture while sorcery runs: souls rise
  album.draw("spr_data_sorcery", [](Canvas& canvas, int frame) {
    canvas.fill(with_alpha(spell::sorcery, 0.12 + 0.02 * frame));
    Dice dice("souls");
    for (int soul = 0; soul < 12; ++soul) {
      int x = dice.whole(0, 121), y = (dice.whole(0, 80) + 80 - frame * 4) % 80 - 8;
      canvas.draw(pixels("..cc.. .cccc. c.cc.c cccccc cccccc .c.c.c").tinted(spell::sorcery), x, y);
    }
  });

  // One skull more for each step
  album.draw("spr_datashow_difficulty", [](Canvas& canvas, int frame) {
    for (int skull = 0; skull < 5; ++skull) {
      Canvas icon = pixels(skull_icon);
      canvas.draw(
          skull <= frame ? icon.tinted(mix(palette::bone[4], palette::blood[4], frame / 4.0)) : dimmed(icon, 0.25),
          skull * 10, 1);
    }
  });
  album.draw("spr_difficultyNew", [](Canvas& canvas, int frame) {
    const Ramp* skins[] = {&palette::bone, &palette::stone, &palette::cloth, &palette::flesh, &palette::blood};
    const Ramp* air[] = {&palette::frost, &palette::stone, &palette::earth, &palette::fire, &palette::blood};
    sky(canvas, *air[frame], 0.16, 0.34, std::uint64_t(20 + frame));
    Face_of_fear host;
    host.skin = skins[frame], host.mouth = 0.14 * frame, host.horn = frame > 2 ? 0.5 : 0,
    host.light = 0.95 - 0.05 * frame, host.slant = -0.2 + 0.17 * frame;
    host.eyes = frame == 0  ? palette::frost[2]
                : frame < 3 ? palette::white
                            : palette::fire[4],
    host.pupil = 0.6 - 0.12 * frame, host.decay = 0.08 * frame;
    draw_face(canvas, 64, 34 - frame * 2, 30 + frame * 6, host);
    for (int side : {-1, 1})
      for (int other = 1; other <= frame; ++other)
        draw_eyes(canvas, 64 + side * (20 + other * 10), 20 + other % 2 * 22, 1.6, host.eyes);
    canvas.frame(0, 0, 128, 64, palette::cloth[2]);
  });

  album.draw("spr_datashow_arcade", [](Canvas& canvas, int) {
    mark(canvas, "..wwww.. .ww..ww. ww....ww w..ww..w w..ww..w ww....ww .ww..ww. ..wwww..", "ARCADE",
         palette::frost[4]);
  });
  album.draw("spr_datashow_disable_ach", [](Canvas& canvas, int) {
    mark(canvas, "hHHHHhr. h.HHhr.h .hHhr.h. ..hr.h.. ..rhh... .r.hh... r.hhhh.. .hhhhhh.", "OFF", palette::blood[4]);
  });
  album.draw("spr_datashow_Cheater", [](Canvas& canvas, int) {
    mark(canvas, "........ rrr..rrr rrrrrrrr r.rrrr.r r..rr..r rrrrrrrr .rr..rr. ........", "CHEATS",
         palette::blood[4]);
  });
}

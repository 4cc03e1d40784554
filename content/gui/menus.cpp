// Backdrops and pictures of the menu pages. Wide ones reach 80 pixels beyond the game's picture on
// each side and 16 above and below, for windows of any shape.
#include "menus.h"

#include "faces.h"
#include "fonts.h"
#include "icons.h"
#include "kit/bust.h"
#include "kit/dice.h"
#include "kit/hair.h"
#include "kit/people.h"
#include "scenery.h"
#include "title.h"

using namespace kit;

namespace {

Canvas colored_title(double height, const Ramp& ramp) {
  Canvas name = title(height);
  name.each([&](int x, int y, Color color) {
    return color.empty() ? clear : dithered(ramp, 0.98 - 0.75 * y / name.height(), x, y);
  });
  Canvas framed(name.width() + 4, name.height() + 4);
  framed.draw(name, 2, 2);
  framed.outline(palette::ink);
  return framed;
}

const Ramp night{{palette::ink, rgb(0x0d0e1c), rgb(0x161a30), rgb(0x24304c), rgb(0x3d5272)}};

// The pages stand between 48 and 208 pixels below the top of the screen, at any width. There the night is plain; what
// shines does so above them, beside the game's name, or below.
void night_at_the_mansion(Canvas& canvas) {
  int width = canvas.width(), height = canvas.height();
  sky(canvas, night, 0.14, 0.58);
  moon(canvas, 360, 42, 21, palette::bone);
  hills(canvas, 0.26, 18, rgb(0x11141f), 3);
  mansion(canvas, 276, height * 0.84, 1.3, rgb(0x0b0c15), 1);
  hills(canvas, 0.17, 12, rgb(0x08080f), 8);
  for (auto [x, tall, seed] :
       {std::array{0.05, 150.0, 4.0}, {0.17, 110.0, 9.0}, {0.94, 165.0, 13.0}, {0.86, 80.0, 21.0}})
    dead_tree(canvas, {width * x, height * 0.9}, tall, rgb(0x050509), std::uint64_t(seed));
  draw_eyes(canvas, width * 0.46, height * 0.87, 2.2, palette::blood[4]);
  draw_eyes(canvas, width * 0.88, height * 0.86, 1.6, palette::fire[4]);
  canvas.each([&](int x, int y, Color color) {  // ground mist
    double mist = noise(x / 60.0, y / 9.0, 31) * std::clamp((y - height * 0.8) / (height * 0.2), 0.0, 1.0);
    return mix(color, rgb(0x2c3850), mist * 0.45);
  });
}

// Somebody tall before the moon, black from the neck down, so that words run over them unhindered. Its legs end in the
// mist.
void visitor(Canvas& canvas) {
  constexpr double x = 280;
  constexpr Ramp black{{palette::ink, palette::ink, palette::ink, palette::ink, palette::ink}};
  Canvas body(canvas.width(), canvas.height());
  const auto leg = [&](Point shoulder, Point knee, Point hoof, double thick) {
    body.limb(shoulder, knee, thick * 2, thick, black),
        body.ellipse(knee.x, knee.y, thick * 1.25, thick * 1.6, palette::ink);
    body.limb(knee, hoof, thick * 0.85, thick * 0.7, black);
    body.limb({hoof.x, hoof.y - 3}, {hoof.x - 1, hoof.y + 4}, thick * 0.8, thick * 1.5, black);
  };
  leg({x - 7, 140}, {x - 5, 184}, {x - 7, 218}, 2.4), leg({x + 6, 140}, {x + 5, 186}, {x + 4, 216}, 2.4);  // behind
  leg({x - 13, 132}, {x - 19, 184}, {x - 16, 232}, 3.6), leg({x + 11, 132}, {x + 16, 188}, {x + 19, 230}, 3.6);
  body.limb({x, 46}, {x - 2, 106}, 8.5, 15, black), body.limb({x - 2, 108}, {x - 2, 140}, 20, 14, black);
  Dice dice("strands");
  for (int strand = 0; strand < 26; ++strand) {  // a mane that hangs in strings, and stirs
    const double down = strand / 25.0, side = strand % 2 ? 1 : -1;
    const Point root{x - 2 * down + side * (6 + 9 * down), 44 + 62 * down};
    const Point tip{root.x + side * dice.between(3, 8) - 4, root.y + dice.between(14, 34)};
    body.limb(root, {(root.x + tip.x) / 2 + side * 2, (root.y + tip.y) / 2}, 2.2, 1.5, black);
    body.limb({(root.x + tip.x) / 2 + side * 2, (root.y + tip.y) / 2}, tip, 1.5, 0.5, black);
  }
  const Canvas shape = body;
  body.each([&](int px, int py, Color color) {
    if (color.empty()) return color;
    if (dithered(palette::stone, (py - 196) / 46.0 * 0.9, px, py) != palette::stone[0] && (px + py) % 2) return clear;
    // The moon behind it leaves a seam of light on its left.
    return shape.at(px - 1, py).empty() && py < 176
               ? mix(palette::cloth[1], palette::ink, std::clamp((py - 60) / 116.0, 0.0, 1.0))
               : color;
  });
  canvas.draw(body, 0, 0);
  Face_of_fear face;
  face.skin = &palette::cloth, face.eyes = palette::blood[4], face.mouth = 0, face.light = 0.42, face.pupil = 0;
  draw_face(canvas, x, 33, 22, face);
}

void panel(Canvas& canvas, Color fill, Color edge) {
  canvas.rect(1, 1, canvas.width() - 2, canvas.height() - 2, fill);
  canvas.frame(0, 0, canvas.width(), canvas.height(), palette::ink);
  canvas.frame(2, 2, canvas.width() - 4, canvas.height() - 4, edge);
}

// Above the pages of the main menu, which begin 32 pixels below the top of the screen.
void name_of_the_game(Canvas& canvas, double middle, double top) {
  Canvas name = colored_title(28, palette::bone);
  canvas.draw(name, middle - name.width() / 2, top);
}

}  // namespace

void draw_menus(Album& album) {
  // With the game's name for the main menu, without it for other pages
  album.draw("spr_menu_main", [](Canvas& canvas, int frame) {
    night_at_the_mansion(canvas);
    if (frame == 1) return;
    name_of_the_game(canvas, 240, 16);
  });
  // The other style of the main menu: something stands behind the pages.
  album.draw("spr_special_patreon", [](Canvas& canvas, int) {
    visitor(canvas);
    name_of_the_game(canvas, 160, 0);
  });
  // The same place in the snow, with lights above the pages and a small tree below them
  album.draw("spr_menu_christmas", [](Canvas& canvas, int) {
    sky(canvas, night, 0.14, 0.66, 5);
    moon(canvas, 280, 26, 21, palette::snow);
    Dice dice("snow and lights");
    for (int flake = 0; flake < 190; ++flake) {
      const int x = dice.whole(0, 319), y = dice.whole(0, 239);
      canvas.put(x, y, y > 46 && y < 206 ? palette::snow[0] : palette::snow[3]);
    }
    hills(canvas, 0.2, 12, mix(palette::snow[0], palette::ink, 0.62), 2);
    constexpr double house_x = 52, house_y = 228, house_size = 1.25;
    mansion(canvas, house_x, house_y - 2, house_size, palette::snow[2], 0);  // what shows above the roofs is snow
    mansion(canvas, house_x, house_y, house_size, rgb(0x10121e), 11);
    for (auto [x, y, tall] : {std::array{112, 231, 27}, {146, 229, 19}, {188, 230, 24}, {262, 229, 30}, {302, 231, 58}})
      fir(canvas, {double(x), double(y)}, tall, palette::leaf, true);
    hills(canvas, 0.05, 6, palette::snow[1], 7);
    fir(canvas, {224, 239}, 28, palette::leaf, true);
    const Color colors[] = {palette::fire[4], palette::blood[4], palette::frost[4], palette::toxin[4]};
    for (int light = 0; light < 12; ++light) {
      const double up = dice.between(0.1, 0.75);
      canvas.put(int(224 + dice.between(-1, 1) * 9 * (1 - up)), int(236 - up * 24), colors[light % 4]);
    }
    canvas.rect(223, 210, 3, 1, palette::fire[4]), canvas.rect(224, 209, 1, 3, palette::fire[4]);
    for (int x = 0; x < 320; ++x) {  // a string of lights under the name
      const int y = int(39 + 5 * std::abs(std::sin(x / 64.0 * 3.14159)));
      canvas.put(x, y, palette::leaf[2]);
      if (x % 10 == 4) canvas.rect(x, y + 1, 2, 2, colors[x / 10 % 4]);
    }
    name_of_the_game(canvas, 160, 0);
  });
  // On special days the heroine flickers up for a single frame.
  album.draw("spr_special_OrvaneMenu", [](Canvas& canvas, int frame) {
    const Expression moods[] = {{.brows = -0.6, .mouth = Mouth::frown},
                                {.lids = 0, .brows = -1, .pupil = 0.45, .mouth = Mouth::open},
                                {.lids = 0.4, .pupil = 0.01},
                                {.nod = 5, .brows = 1, .pupil = 0.6, .mouth = Mouth::grin}};
    const int size = std::array{2, 3, 3, 5}[std::size_t(frame)];
    const Canvas heroine = draw_bust(zoz_head(), moods[frame]).scaled(size);
    canvas.draw(heroine, 160 + (frame - 1) * 26 - heroine.width() / 2, std::max(240 - heroine.height(), -40));
    canvas.each([&](int, int y, Color color) { return (y + frame) % 3 == 0 ? clear : color; });
  });

  album.draw("spr_menu_disclaimer", [](Canvas& canvas, int frame) {
    const Ramp& ramp = frame ? palette::blood : palette::stone;
    canvas.polygon({{160, 6}, {296, 228}, {24, 228}}, ramp[1]);
    canvas.polygon({{160, 24}, {281, 220}, {39, 220}}, palette::ink);
    canvas.each([&](int x, int y, Color color) {  // the eye that should look away
      double dx = (x - 160) / 66.0, dy = (y - 172) / 26.0, lid = std::abs(dy) - (1 - dx * dx);
      if (lid > 0 || std::abs(dx) > 1) return color;
      double away = std::hypot(x - 160.0, y - 172.0);
      return lid > -0.14 ? ramp[2]
             : away < 8  ? palette::ink
             : away < 20 ? dithered(ramp, 0.5 - away / 80, x, y)
                         : dithered(ramp, 0.22, x, y);
    });
    if (frame)
      for (int run = 0; run < 13; ++run) {
        int x = 108 + run * 8, length = int(Dice(std::uint64_t(run)).whole(6, 34));
        canvas.rect(x, 186 + (run > 3 && run < 9 ? 6 : 0), 2, length, ramp[3]);
      }
  });

  // Multiplied onto the frozen game
  album.draw("spr_menu_pause", [](Canvas& canvas, int) {
    canvas.each([&](int x, int y, Color) {
      double dx = (x - 240) / 240.0, dy = (y - 136) / 136.0,
             light = 0.52 - 0.2 * (dx * dx + dy * dy) - (y % 2 ? 0.03 : 0);
      return Color{std::uint8_t(light * 200), std::uint8_t(light * 205), std::uint8_t(light * 255), 255};
    });
  });
  auto page = [](Canvas& canvas, const Ramp& ramp, int alpha) {
    canvas.each([&](int x, int y, Color) {
      Color color = dithered(ramp, 0.1 + 0.12 * noise(x / 70.0, y / 50.0, 12), x, y);
      color = mix(palette::ink, color, 0.7), color.a = std::uint8_t(alpha);
      return color;
    });
  };
  album.draw("spr_menu_help", [&](Canvas& canvas, int) {
    page(canvas, palette::cloth, 255);
    canvas.frame(80 + 2, 16 + 2, 316, 236, palette::cloth[1]);
    canvas.frame(80 + 4, 16 + 4, 312, 232, palette::cloth[0]);
  });
  album.draw("spr_menu_console", [&](Canvas& canvas, int) {
    page(canvas, palette::leaf, 170);
    for (int y = 0; y < canvas.height(); y += 3) canvas.rect(0, y, canvas.width(), 1, rgb(0x000000, 50));
  });
  album.draw("spr_gameVolume", [](Canvas& canvas, int frame) {
    for (int step = 0; step < 10; ++step) {
      int tall = 2 + step * 8 / 10;
      canvas.rect(step * 6, 10 - tall, 4, tall,
                  step < frame ? mix(palette::toxin[3], palette::blood[4], step / 11.0) : palette::cloth[1]);
    }
  });

  // Behind the final count of an arcade run, which fills all but the right edge: 0 and 1 by day, 5 and 6 by lantern
  // light, 3 and 4 flicker over them.
  album.draw("spr_arcade_stats", [](Canvas& canvas, int frame) {
    bool lantern = frame >= 5, own_map = frame == 0 || frame == 3 || frame == 5;
    if (frame == 3 || frame == 4) {
      Face_of_fear watcher;
      watcher.skin = own_map ? &palette::frost : &palette::blood, watcher.mouth = 0.3, watcher.eyes = palette::white;
      draw_face(canvas, 284, 116, 42, watcher);
      return;
    }
    if (frame == 2) return;
    corridor(canvas,
             lantern   ? palette::fire
             : own_map ? palette::frost
                       : palette::wood,
             lantern ? palette::earth : palette::stone, own_map ? 0.4 : 1.3, 0.8, {0.74, 0.5});
    canvas.each(
        [](int x, int, Color color) { return mix(palette::ink, color, std::clamp((x - 225) / 60.0, 0.14, 0.8)); });
  });

  album.draw("spr_dev_dialogue_frame",
             [](Canvas& canvas, int) { panel(canvas, rgb(0x100d18, 236), palette::cloth[2]); });
  album.draw("spr_dev_dialogue_option", [](Canvas& canvas, int) {
    canvas.rect(0, 0, canvas.width(), canvas.height(), rgb(0x100d18, 220));
    canvas.rect(0, canvas.height() - 1, canvas.width(), 1, palette::cloth[1]);
  });
  album.draw("spr_dev_dialogue_selection", [](Canvas& canvas, int) {
    canvas.rect(16, 0, 304, 14, rgb(0xb42824, 70));
    canvas.polygon({{18, 2}, {27, 7}, {18, 12}}, palette::blood[4]);
  });

  // The name over the first pictures of a level
  album.draw("spr_gamelogo", [](Canvas& canvas, int) {
    Canvas name = colored_title(62, palette::bone);
    canvas.draw(name, 160 - name.width() / 2, 84);
  });

  // Photographs for those who are remembered: somebody in a quiet place, small and far away
  album.draw("spr_rip", [](Canvas& canvas, int frame) {
    canvas.fill(palette::bone[1]), canvas.rect(6, 6, 188, 248, palette::bone[3]);
    Canvas photo(168, 208);
    sky(photo, palette::bone, 0.45, 0.85, std::uint64_t(40 + frame));
    moon(photo, 40 + frame * 28, 58, 15, palette::snow);
    hills(photo, 0.42, 24, palette::stone[3], std::uint64_t(3 + frame)),
        hills(photo, 0.27, 16, palette::stone[1], std::uint64_t(9 + frame));
    double x = frame % 2 ? 118 : 50, y = 168, away = frame % 2 ? -1 : 1;
    dead_tree(photo, {x, y}, frame < 2 ? 96 : 110, palette::wood[0], std::uint64_t(frame + 2));
    Dice dice(std::uint64_t(frame + 70));
    for (int twig = 0; frame < 2 && twig < 26; ++twig) {  // in leaf, each twig lit from above left
      const double angle = twig * 2.4, out = std::sqrt((twig + 0.5) / 26);
      const double tx = x + 3 + std::cos(angle) * out * 31, ty = y - 68 + std::sin(angle) * out * 20;
      for (int leaf = 0; leaf < 46; ++leaf) {
        const double dx = dice.between(-1, 1), dy = dice.between(-1, 1);
        if (dx * dx + dy * dy > 1) continue;
        photo.rect(int(tx + dx * 9), int(ty + dy * 6), 2, 1, palette::leaf[dx + dy < -0.5 ? 3 : dx + dy < 0.3 ? 1 : 0]);
      }
    }
    // Somebody stands with the back to us and looks at the sun.
    Character wanderer;
    const Ramp dusk{{palette::ink, palette::ink, palette::ink, palette::wood[0], palette::wood[2]}};
    for (int part = part::skin; part <= part::spike; ++part) wanderer.ramps[part] = dusk;
    wanderer.build = person_build(frame % 2), wanderer.mane = mane_style(std::array{13, 18, 16, 6}[std::size_t(frame)]);
    wanderer.tail = tail_style(std::array{6, 10, 9, 3}[std::size_t(frame)]);
    const Figure figure = pose(wanderer, {.nod = 8, .sway = away * 0.8});
    photo.draw(paint(figure.solid.look(
                         {.yaw = back - away * 35, .tilt = 8, .scale = 1.25, .x = x + away * 50, .ground = y + 8},
                         photo.width(), photo.height()),
                     wanderer.ramps),
               0, 0);
    Dice grass(std::uint64_t(frame + 5));
    for (int blade = 0; blade < 240; ++blade) {
      const int gx = grass.whole(0, 167), gy = grass.whole(168, 206);
      photo.rect(gx, gy, 1, grass.whole(1, 4), grass.chance(0.5) ? palette::stone[0] : palette::stone[2]);
    }
    photo.each([](int, int, Color color) {
      int light = (color.r * 3 + color.g * 5 + color.b * 2) / 10;
      return Color{std::uint8_t(std::min(255, light * 11 / 10 + 14)), std::uint8_t(light * 19 / 20 + 8),
                   std::uint8_t(light * 3 / 4), 255};
    });
    canvas.draw(photo, 16, 16);
    canvas.polygon({{140, 260}, {200, 196}, {200, 222}, {164, 260}}, palette::ink);  // ribbon
  });
}

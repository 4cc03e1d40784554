// What floats over things in the room: what can be used, what is aimed at, where the player goes
#include "fonts.h"
#include "hud.h"
#include "icons.h"

using namespace kit;

namespace {


void ring(Canvas& canvas, double cx, double cy, double radius, double width, Color color) {
  canvas.each([&](int x, int y, Color below) {
    double away = std::hypot(x + 0.5 - cx, y + 0.5 - cy);
    return away <= radius && away > radius - width ? color : below;
  });
}

}  // namespace

void draw_markers(Album& album) {
  album.draw("spr_gui_interaction", [](Canvas& canvas, int frame) {
    const std::string_view kinds[] = {
        "...www.. ...w.ww. ...w..w. ...w.... ...w.... wwww.... wwww.... .ww.....",  // dance
        "wwwwwwww wwwwwwww w.w..w.w wwwwwwww wwwwwwww ..ww.... .w......",           // talk
        "wwwww... w...w.w. w...w.ww w...wwww w...w.ww w...w.w. wwwww...",           // way out
        "...ww... ...ww... .w.ww.w. ..wwww.. ...ww... w......w w......w wwwwwwww",  // take
        "..wwww.. .w.ww.w. w..ww..w wwwwwwww w.wwww.w w.w..w.w .w....w. ..wwww..",  // sigil: save
        "..wwww.. .wwwwww. ww.ww.ww ww.ww.ww wwwwwwww wwwwwwww wwwwwwww w.w..w.w",  // soul
        "..w..w.. ...ww... wwwwwwww w..ww..w wwwwwwww w..ww..w w..ww..w wwwwwwww",  // gift
        ".wwwwww. .w....w. .w....w. .w..www. .w..www. .w....w. .w....w. wwwwwwww",  // door
        "...ww... ..wwww.. .wwwwww. .wwwwww. ........ wwwwwwww wwwwwwww",           // button
        "..www... .w...w.. w.....w. w.....w. .w...w.. ..wwww.. .....ww. ......ww",  // search
        "...w.... ...w.... ...w.... ...wwww. w..wwwww ww.wwwww .wwwwwww ..wwwww.",  // use
        "..wwww.. .w....w. .w....w. wwwwwwww www..www www..www wwwwwwww",           // door that needs a key
    };
    constexpr int take = 3, higher = 12;  // a pickup lies above its place
    const int top = frame == take ? 0 : higher;
    Canvas icon = pixels(kinds[frame]);
    canvas.ellipse(8, top + 8, 8, 8, palette::ink);
    canvas.ellipse(8, top + 8, 7, 7, palette::cloth[1]);
    ring(canvas, 8, top + 8, 7, 1, palette::cloth[3]);
    canvas.polygon({{5, top + 15.0}, {11, top + 15.0}, {8, top + 19.0}}, palette::ink);
    canvas.draw(icon.tinted(palette::bone[4]), 4, top + 4 + (8 - icon.height()) / 2);
  });

  // Corners round the target that auto-aim has chosen
  album.draw("spr_aim", [](Canvas& canvas, int) {
    for (int corner = 0; corner < 4; ++corner) {
      int x = corner % 2 ? 23 : 0, y = corner / 2 ? 23 : 0, dx = corner % 2 ? -1 : 1, dy = corner / 2 ? -1 : 1;
      canvas.line(x, y, x + 5 * dx, y, palette::blood[4]);
      canvas.line(x, y, x, y + 5 * dy, palette::blood[4]);
    }
  });
  // Ten strokes that light up one after the other as the blow charges; tinted with the weapon's colour. They run round
  // the body of a monster, so that its raised arm is seen.
  album.draw("spr_aimPower", [](Canvas& canvas, int frame) {
    canvas.each([&](int x, int y, Color) {
      double dx = x + 0.5 - 18, dy = y + 0.5 - 18, away = std::hypot(dx, dy);
      if (away > 17.5 || away <= 16.5) return clear;
      double stroke = std::atan2(dx, -dy) / 6.2831853 * 10;
      if (stroke < 0) stroke += 10;
      double along = stroke - std::floor(stroke);
      if (along < 0.15 || along > 0.85) return clear;
      return stroke < frame ? palette::white : grey(110, 110);
    });
  });

  album.draw("spr_legacy_cursor", [](Canvas& canvas, int) {
    for (int arm = 5; arm < 7; ++arm)
      for (auto [dx, dy] : {std::pair{arm, 0}, {-arm, 0}, {0, arm}, {0, -arm}}) canvas.put(7 + dx, 7 + dy, palette::white);
    canvas.put(7, 7, palette::blood[4]);
    canvas.outline(with_alpha(palette::ink, 0.4));
  });
  album.draw("spr_legacy_cursor_dead", [](Canvas& canvas, int) {
    canvas.line(3, 3, 11, 11, palette::iron[3]);
    canvas.line(11, 3, 3, 11, palette::iron[3]);
    canvas.outline(palette::ink);
  });
  album.draw("spr_legacy_cursor_panic", [](Canvas& canvas, int frame) {
    int reach = frame ? 6 : 4;
    for (int arm = 2; arm <= reach; ++arm)
      for (int corner = 0; corner < 4; ++corner)
        canvas.put(7 + (corner % 2 ? arm : -arm), 7 + (corner / 2 ? arm : -arm), palette::blood[4]);
    canvas.put(7, 7, palette::white);
    canvas.outline(palette::ink);
  });
  album.draw("spr_cursor_supersmall", [](Canvas& canvas, int) {
    canvas.put(1, 1, palette::white);
    for (auto [x, y] : {std::pair{0, 1}, {2, 1}, {1, 0}, {1, 2}}) canvas.put(x, y, grey(150));
  });
  // A ring on the ground that draws together where the player is going
  album.draw("spr_CursorTarget", [](Canvas& canvas, int frame) {
    double size = 1 - frame / 12.0;
    canvas.each([&](int x, int y, Color) {
      double away = std::hypot((x + 0.5 - 12) / 11, (y + 0.5 - 8) / 7);
      return away <= size && away > size - 0.18 ? mix(palette::toxin[4], palette::toxin[2], size) : clear;
    });
    canvas.put(12, 8, palette::toxin[4]);
  });
  // One corner of the new core's cursor; the game mirrors it into the other three.
  album.draw("spr_cursor", [](Canvas& canvas, int) {
    canvas.line(7, 3, 7, 7, palette::white);
    canvas.line(3, 7, 7, 7, palette::white);
    canvas.put(6, 6, palette::white);
  });
  album.draw("spr_mouseCursor", [](Canvas& canvas, int) {
    canvas.draw(
        pixels(
            "E........ EE....... EEE...... EEEE..... EEEEE.... EEEEEE... EEEEEEE.. EEEEEEEE. EEEEE.... EE.EE.... E..EE.... "
            "....EE... ....EE..."),
        1, 1);
    canvas.outline(palette::ink);
  });

  album.draw("spr_dev_waypoint", [](Canvas& canvas, int) {
    canvas.draw(pixels("..rrr.. .rrrrr. rrEEErr rrEEErr rrEEErr .rrrrr. ..rrr.. ...r..."), 1, 1);
    canvas.outline(palette::ink);
  });
  album.draw("spr_dev_cycler", [](Canvas& canvas, int) {
    canvas.box(4, 6, 24, 24, 9, palette::cloth);
    canvas.frame(4, 6, 24, 24, palette::ink);
    canvas.draw(lettering("?", palette::bone[4]).scaled(1), 14, 15);
  });
  auto missing = [](Canvas& canvas, int) {
    int width = canvas.width(), height = canvas.height();
    canvas.fill(palette::cloth[0]);
    canvas.frame(0, 0, width, height, palette::blood[3]);
    canvas.line(3, 3, width - 4, height - 4, palette::blood[3]);
    canvas.line(width - 4, 3, 3, height - 4, palette::blood[3]);
  };
  album.draw("spr_illusionary_error", missing);
  album.draw("spr_workshop_preview_error", missing);
}

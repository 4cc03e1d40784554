#include "buttons.h"

#include "art.h"
#include "symbols.h"

using namespace kit;

namespace {

// Grey, because the player chooses the colour of all buttons.
void plate(Canvas& canvas, bool round) {
  double middle = canvas.width() / 2.0, corner = middle * 0.3;
  canvas.each([&](int x, int y, Color) {
    double dx = std::abs(x + 0.5 - middle), dy = std::abs(y + 0.5 - middle);
    double away =
        round ? std::hypot(dx, dy)
              : std::hypot(std::max(0.0, dx - middle + corner), std::max(0.0, dy - middle + corner)) - corner + middle;
    double inside = middle - 1 - away;  // from the rim inwards, in pixels
    if (inside < -1) return clear;
    double rim = middle / 12, light = inside < rim ? 1.0 : 0.42 + 0.25 * (1 - (y + 0.5) / canvas.height());
    return Color{grey(int(255 * light)).r, grey(int(255 * light)).g, grey(int(255 * light)).b,
                 std::uint8_t(255 * std::clamp(inside + 1, 0.0, 1.0) * (inside < rim ? 1 : 0.75))};
  });
}

}  // namespace

void draw_buttons(Album& album) {
  for (const std::string& name : symbol_names())
    album.draw("spr_touch_button_" + name, [&](Canvas& canvas, int) { canvas.draw(symbol(name).scaled(2), 0, 0); });
  album.draw("spr_touch_button_base_circle", [](Canvas& canvas, int) { plate(canvas, true); });
  album.draw("spr_touch_button_base_square", [](Canvas& canvas, int) { plate(canvas, false); });

  // Buttons of the main menu: frame 1 under the pointer
  auto small_button = [&](const std::string& name, std::string_view art) {
    album.draw(name, [&](Canvas& canvas, int frame) {
      canvas.rect(1, 1, 22, 22, frame ? palette::blood[1] : palette::cloth[1]);
      canvas.frame(0, 0, 24, 24, palette::ink);
      canvas.frame(1, 1, 22, 22, frame ? palette::blood[4] : palette::cloth[3]);
      Canvas picture = pixels(art);
      canvas.draw(picture.tinted(frame ? palette::white : palette::bone[3]), 12 - picture.width() / 2,
                  12 - picture.height() / 2);
    });
  };
  small_button(
      "spr_discord_button",
      ".wwwwwwwwww. wwwwwwwwwwww ww..ww..ww.w ww..ww..ww.w wwwwwwwwwwww .wwwwwwwwww. ...www...... ..ww........ .w..........");
  small_button(
      "spr_patreon_button",
      "..www..www.. .wwwwwwwwww. wwwwwwwwwwww wwwwwwwwwwww .wwwwwwwwww. ..wwwwwwww.. ...wwwwww... ....wwww.... .....ww.....");
  small_button(
      "spr_workshop_button",
      "..ww........ w..ww....ww. ww.ww...www. wwwww..www.. .wwwwwwww... ....wwww.... ...wwwww.... ..www..ww... .www....ww.. www......ww. ww........ww");
  small_button(
      "spr_search_button",
      "...wwww..... ..ww..ww.... .ww....ww... .ww....ww... .ww....ww... ..ww..ww.... ...wwwww.... .......www.. ........www. .........ww.");
  album.draw("spr_menu_style_button", [](Canvas& canvas, int) {
    canvas.ellipse(12, 12, 11, 9, palette::white);
    for (auto [x, y, light] : {std::array{7, 9, 70}, {12, 7, 110}, {17, 9, 150}, {8, 15, 30}})
      canvas.ellipse(x, y, 2, 2, grey(light));
    canvas.ellipse(16, 16, 3, 2.5, clear);
    canvas.each(
        [](int x, int y, Color color) { return std::hypot((x - 15.5) / 3, (y - 15.5) / 2.5) < 1 ? clear : color; });
  });
}

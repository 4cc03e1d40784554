// Pictures that rules calculate with: single pixels, nothing at all, the colour field
#include "plain.h"

#include "art.h"

using namespace kit;

void draw_plain_pictures(Album& album) {
  album.draw("spr_null", [](Canvas&, int) {});
  album.draw("spr_whitepixel", [](Canvas& canvas, int) { canvas.fill(palette::white); });
  album.draw("spr_blackpixel", [](Canvas& canvas, int) { canvas.fill(grey(0)); });

  // Hues from left to right, white at the top, black at the bottom
  album.draw("spr_rgb", [](Canvas& canvas, int) {
    canvas.each([](int x, int y, Color) {
      double hue = x / 256.0 * 6, light = y / 255.0;
      auto channel = [&](double shift) {
        double distance = std::abs(std::fmod(hue + shift, 6.0) - 3);
        double pure = std::clamp(distance - 1, 0.0, 1.0);
        return std::uint8_t(255 * (light < 0.5 ? 1 - (1 - pure) * light * 2 : pure * (1 - light) * 2) + 0.5);
      };
      return Color{channel(0), channel(4), channel(2), 255};
    });
  });
}

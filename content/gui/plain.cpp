// Pictures that rules calculate with: single pixels, nothing at all, the colour field
#include "plain.h"

#include "art.h"

using namespace kit;

void draw_plain_pictures(Album& album) {
  album.draw("spr_null", [](Canvas&, int) {});
  album.draw("spr_whitepixel", [](Canvas& canvas, int) { canvas.fill(palette::white); });
  album.draw("spr_blackpixel", [](Canvas& canvas, int) { canvas.fill(grey(0)); });

  // Hues from left to right, from white down to black: pure ones above, those of coats below. Between them coats as they
  // are most common, the plainest in the middle, and greys along the left edge.
  album.draw("spr_rgb", [](Canvas& canvas, int) {
    constexpr int half = 112, greys = 20;
    constexpr std::uint32_t coats[] = {0xe8dcc0, 0xc9a26a, 0x8a5a34, 0x5a3420, 0xbbb9be, 0x8d8a92, 0x4a4850, 0xefeff2, 0x2a2426};
    canvas.each([&](int x, int y, Color) {
      if (x < greys) return grey(std::uint8_t(255 - y));
      const double across = (x - greys) / (256.0 - greys);
      if (y >= half && y < 256 - half) return rgb(coats[std::min(int(across * 9), 8)]);
      const bool muted = y >= half;
      const double hue = across * 6, light = (muted ? y - (256 - half) : y) / (half - 1.0), vivid = muted ? 0.35 : 1;
      auto channel = [&](double shift) {
        double distance = std::abs(std::fmod(hue + shift, 6.0) - 3);
        double pure = 1 - vivid * (1 - std::clamp(distance - 1, 0.0, 1.0));
        return std::uint8_t(255 * (light < 0.5 ? 1 - (1 - pure) * light * 2 : pure * (1 - light) * 2) + 0.5);
      };
      return Color{channel(0), channel(4), channel(2), 255};
    });
  });
}

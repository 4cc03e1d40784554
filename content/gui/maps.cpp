// The paper map that the player unfolds: seven pages, and what blood reveals on them
#include "maps.h"

#include "art.h"
#include "faces.h"
#include "kit/dice.h"

using namespace kit;

namespace {

struct Room {
  int x, y, width, height;
  char zone;  // steel, brass or copper doors lead there, or it is a secret: s b c ?; else a space
};

// Each page in cells of 16 by 16 pixels, 16 columns by 11 rows, from (32, 32) on
const std::vector<std::vector<Room>> pages = {
    {{6, 8, 4, 3, ' '},
     {5, 4, 6, 4, ' '},
     {0, 4, 5, 3, 's'},
     {11, 4, 5, 3, ' '},
     {0, 7, 3, 4, 'b'},
     {3, 7, 2, 2, '?'},
     {12, 7, 4, 3, 'c'},
     {2, 0, 4, 4, ' '},
     {6, 1, 4, 3, 's'},
     {10, 0, 4, 4, 'b'},
     {14, 1, 2, 3, '?'}},
    {{0, 4, 4, 3, ' '},
     {4, 5, 8, 1, ' '},
     {4, 1, 3, 4, 's'},
     {8, 0, 4, 5, 'b'},
     {12, 3, 4, 5, ' '},
     {4, 6, 5, 5, 'c'},
     {9, 6, 3, 3, ' '},
     {9, 9, 2, 2, '?'}},
    {{0, 8, 3, 3, ' '},
     {3, 7, 3, 2, ' '},
     {5, 4, 4, 3, ' '},
     {9, 5, 3, 4, 's'},
     {2, 2, 3, 3, 'b'},
     {9, 1, 5, 4, ' '},
     {12, 6, 4, 5, 'c'},
     {5, 0, 2, 3, '?'}},
    {{7, 9, 2, 2, ' '},
     {3, 5, 10, 4, ' '},
     {0, 1, 5, 4, 's'},
     {5, 1, 6, 4, ' '},
     {11, 1, 5, 4, 'b'},
     {0, 5, 3, 5, 'c'},
     {13, 6, 3, 3, '?'}},
    {{0, 0, 5, 4, ' '},
     {5, 1, 5, 2, ' '},
     {10, 0, 6, 5, 's'},
     {2, 4, 2, 4, ' '},
     {0, 8, 6, 3, 'b'},
     {6, 7, 4, 4, ' '},
     {10, 5, 2, 6, ' '},
     {12, 6, 4, 4, 'c'},
     {6, 3, 3, 3, '?'}},
    {{7, 4, 3, 3, ' '},
     {0, 4, 7, 2, 's'},
     {10, 4, 6, 2, 'b'},
     {7, 0, 3, 4, 'c'},
     {7, 7, 3, 4, ' '},
     {1, 7, 4, 3, '?'},
     {12, 7, 4, 4, ' '}},
    {{1, 1, 4, 3, ' '},
     {5, 2, 2, 6, ' '},
     {7, 0, 4, 4, 's'},
     {7, 5, 4, 4, 'b'},
     {11, 2, 5, 5, ' '},
     {1, 5, 4, 4, 'c'},
     {12, 8, 3, 3, '?'}},
};

// Only black is nothing here: the game brightens the map by these pictures.
void zones(Album& album, const std::string& name, char zone, Color color) {
  album.draw(name, [&](Canvas& canvas, int page) {
    canvas.fill(grey(0, 0));
    for (const Room& room : pages[std::size_t(page)])
      if (room.zone == zone)
        for (int y = room.y * 16 + 2; y < (room.y + room.height) * 16 - 1; ++y)
          for (int x = room.x * 16 + 2; x < (room.x + room.width) * 16 - 1; ++x)
            canvas.put(32 + x, 32 + y, (x + y) % 4 ? mix(rgb(0x000000), color, 0.55) : color);
  });
}

}  // namespace

void draw_maps(Album& album) {
  album.draw("spr_map_background", [](Canvas& canvas, int) {
    canvas.each([](int x, int y, Color) {
      double fray = noise(x / 9.0, y / 9.0, 5) * 5 + 4;
      if (std::min({x, y, 319 - x, 239 - y}) < fray) return clear;
      double edge = std::min({x, y, 319 - x, 239 - y}) / 26.0, stain = noise(x / 45.0, y / 45.0, 6),
             fold = x % 80 == 0 || y % 120 == 0 ? 0.12 : 0;
      return dithered(palette::bone, 0.36 + 0.2 * std::min(1.0, edge) + 0.16 * stain - fold, x, y);
    });
    canvas.outline(palette::wood[0]);
  });
  album.draw("spr_map_levels", [](Canvas& canvas, int page) {
    Dice dice(std::uint64_t(70 + page));
    for (const Room& room : pages[std::size_t(page)]) {
      if (room.zone == '?') continue;  // nobody drew the secrets
      int left = 32 + room.x * 16, top = 32 + room.y * 16, width = room.width * 16, height = room.height * 16;
      canvas.rect(left + 1, top + 1, width - 1, height - 1, rgb(0x5e3a28, 40));
      for (int x = 0; x <= width; ++x)  // by an unsteady hand
        for (int y : {0, height}) canvas.put(left + x, top + y + (dice.chance(0.08) ? 1 : 0), palette::wood[0]);
      for (int y = 0; y <= height; ++y)
        for (int x : {0, width}) canvas.put(left + x + (dice.chance(0.08) ? 1 : 0), top + y, palette::wood[0]);
    }
    // Passages between neighbours
    for (const Room& a : pages[std::size_t(page)])
      for (const Room& b : pages[std::size_t(page)]) {
        if (a.zone == '?' || b.zone == '?') continue;
        int from_x = std::max(a.x, b.x), to_x = std::min(a.x + a.width, b.x + b.width), from_y = std::max(a.y, b.y),
            to_y = std::min(a.y + a.height, b.y + b.height);
        if (a.x + a.width == b.x && to_y > from_y)
          canvas.rect(32 + b.x * 16 - 1, 32 + (from_y + to_y) * 8 - 4, 3, 8, palette::bone[3]);
        if (a.y + a.height == b.y && to_x > from_x)
          canvas.rect(32 + (from_x + to_x) * 8 - 4, 32 + b.y * 16 - 1, 8, 3, palette::bone[3]);
      }
    canvas.draw(pixels("...r... ..rrr.. .r.r.r. ...r... ...r... ...r..."), 290, 14);
  });
  // The price of each secret: the map is multiplied by these, white stays as it is.
  album.draw("spr_map_wounds", [](Canvas& canvas, int frame) {
    canvas.fill(palette::white);
    Dice dice(std::uint64_t(500 + frame));
    double x = dice.between(50, 270), y = dice.between(50, 190);
    for (int drop = 0; drop < 60; ++drop) {
      double angle = dice.between(0, 6.2831853), away = std::pow(dice.unit(), 2) * 75,
             size = dice.between(1, 13) * (1 - away / 90);
      canvas.ellipse(x + away * std::cos(angle), y + away * 0.8 * std::sin(angle), size, size * 0.85, rgb(0xc05048));
    }
  });
  zones(album, "spr_map_zones_steel", 's', metal::steel);
  zones(album, "spr_map_zones_brass", 'b', metal::brass);
  zones(album, "spr_map_zones_copper", 'c', metal::copper);
  zones(album, "spr_map_zones_secrets", '?', palette::magic[3]);
}

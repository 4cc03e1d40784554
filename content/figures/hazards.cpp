#include "families.h"

#include "kit/dice.h"
#include "kit/palette.h"

// What lives without being anybody: the heart of the personal hell, the darkness round it, poisonous gas.
namespace figures {

using namespace kit;

namespace {

// The heart of the personal hell: stone that comes to life quarter by quarter
void draw_great_heart(Album& album) {
  const std::pair<const char*, int> stages[] = {{"spr_personal_heart_100", 0},
                                                {"spr_personal_heart_75", 1},
                                                {"spr_personal_heart_50", 2},
                                                {"spr_personal_heart_25", 3},
                                                {"spr_personal_heart", 4}};
  for (auto [name, alive] : stages)
    album.draw(name, [alive = alive](Canvas& canvas, int frame) {
      double beat = 1 + 0.06 * alive / 4 * std::sin(frame / 8.0 * 6.283);
      auto heart = [&](const Ramp& ramp) {
        Canvas shape(canvas.width(), canvas.height());
        shape.ball(25, 26, 14 * beat, 14 * beat, ramp), shape.ball(40, 27, 13 * beat, 13 * beat, ramp),
            shape.ball(32, 38, 14 * beat, 17 * beat, ramp);
        shape.limb({28, 16}, {24, 4}, 4, 3, ramp), shape.limb({37, 16}, {41, 3}, 3.4, 2.6, ramp),
            shape.limb({32, 16}, {33, 7}, 3, 2.4, ramp);  // vessels
        return shape;
      };
      Canvas stone = heart(palette::stone), flesh = heart(palette::blood);
      canvas.each([&](int x, int y, Color) {
        double level = 56 - alive * 14.0 + 5 * (noise(x * 0.2, y * 0.2, 6) - 0.5);
        if (alive == 4 || y > level) {
          bool vein = std::abs(noise(x * 0.16, y * 0.16, 21) - 0.5) < 0.035;
          return vein && !flesh.at(x, y).empty() ? palette::blood[4] : flesh.at(x, y);
        }
        bool crack = std::abs(noise(x * 0.17, y * 0.17, 33) - 0.5) < 0.03;
        return crack && !stone.at(x, y).empty() ? palette::stone[0] : stone.at(x, y);
      });
      canvas.outline(palette::ink);
    });
}

// The darkness that grows in the personal hell; the game blows it up to ten times this size
void draw_darkness(Album& album) {
  album.draw("spr_mass", [](Canvas& canvas, int frame) {
    canvas.each([&](int x, int y, Color) {
      double dx = (x - 31.5) / 30, dy = (y - 31.5) / 30, angle = std::atan2(dy, dx), out = std::hypot(dx, dy);
      double edge = 0.6 + 0.4 * noise(std::cos(angle) * 2.6 + frame, std::sin(angle) * 2.6, 14);
      if (out > edge) return clear;
      return out > edge - 0.08                             ? palette::magic[0]
             : noise(x * 0.12, y * 0.12 + frame, 5) > 0.68 ? rgb(0x150c22)
                                                           : palette::ink;
    });
    for (auto [x, y] : {std::pair{22, 26}, {38, 22}, {31, 40}})
      if ((frame + x) % 4 != 0) canvas.rect(x, y, 3, 1, palette::magic[3]), canvas.put(x + 1, y, palette::white);
  });
}

// Hangs over everything and is added to it at half its strength, so its billows have to be bright to be seen in time.
void draw_gas(Album& album) {
  album.draw("spr_gas", [](Canvas& canvas, int) {
    const double cx = canvas.width() / 2.0, cy = canvas.height() / 2.0;
    const auto thick = [&](double x,
                           double y) {  // rolls of smoke: noise folded at its middle, pushed about by coarser noise
      const double wx = x + 26 * noise(x / 22, y / 22, 3), wy = y + 26 * noise(x / 22, y / 22, 9);
      const double rolls = 1 - std::abs(2 * noise(wx / 17, wy / 13, 4) - 1),
                   wisps = 1 - std::abs(2 * noise(wx / 7, wy / 6, 8) - 1);
      const double out = std::hypot((x - cx) / cx, (y - cy) / cy) * (0.95 + 0.5 * noise(x / 14, y / 12, 5));
      return std::max(0.0, 1 - out * out) * (0.25 + 0.75 * rolls + 0.25 * wisps);
    };
    canvas.each([&](int x, int y, Color) {
      const double here = thick(x, y), lit = here - thick(x - 2.5, y - 3);  // towards the lamp the rolls are bright
      const double tone =
          std::floor((here * 0.85 + lit * 1.1) * 7 + ((x + y) % 2 ? 0.3 : -0.2));  // in steps, as all is drawn here
      return tone <= 0 ? clear : with_alpha(mix(rgb(0x2c8018), rgb(0x7cff38), tone / 6), tone * 0.17);
    });
  });
}

}  // namespace

void draw_hazards(Album& album) {
  draw_great_heart(album);
  draw_darkness(album);
  draw_gas(album);
}

}  // namespace figures

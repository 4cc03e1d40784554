// Sparks, smoke, bursts and marks. Most are white or grey: the game gives them their colour.
#include "kit/dice.h"
#include "workshop.h"

namespace world {

using namespace kit;

namespace {

using namespace palette;

constexpr Color pale = rgb(0xffffff), soft = rgb(0xc8c8c8), dim = rgb(0x8c8c8c);

// A little picture drawn in rows of text: '#' bright, '+' softer, '-' dim.
void sign(Canvas& canvas, int x, int y, std::initializer_list<const char*> rows) {
  for (const char* row : rows) {
    for (int column = 0; row[column]; ++column)
      if (row[column] != ' ') canvas.put(x + column, y, row[column] == '#' ? pale : row[column] == '+' ? soft : dim);
    ++y;
  }
}

void cloud(Canvas& canvas, const std::string& name, double size, const std::function<Color(double heat)>& color) {
  double middle = canvas.width() / 2.0;
  std::uint64_t seed = Dice(name).next();
  canvas.each([&](int x, int y, Color) {
    double far = std::hypot(x + 0.5 - middle, y + 0.5 - middle) / size + (noise(x / 4.0, y / 4.0, seed) - 0.5) * 0.7;
    return far >= 1 ? clear : color(1 - far);
  });
}

}  // namespace

void make_particles(Workshop& workshop) {
  auto spark = [&](const std::string& name, int frames, int size, const std::function<void(Canvas&, int)>& draw) {
    workshop.draw("spr_part_" + name, frames, size, size, draw);
  };
  spark("health", 4, 9, [](Canvas& c, int f) {
    f % 2 ? sign(c, 1, 2, {"## ##", "#####", " ### ", "  #  "})
          : sign(c, 1, 1, {" #  #  ", "#######", "+#####+", " +###+ ", "  +#+  ", "   +   "});
  });
  spark("toxin", 4, 11, [](Canvas& c, int f) {
    c.ellipse(5.5, 5.5, 3 + f * 0.5, 3 + f * 0.5, soft), c.ellipse(5.5, 5.5, 2 + f * 0.5, 2 + f * 0.5, dim),
        c.put(4, 4 - f / 3, pale);
  });
  spark("sanity", 4, 13, [](Canvas& c, int f) {
    int r = 2 + f;
    c.line(6 - r, 6, 6 + r, 6, soft), c.line(6, 6 - r, 6, 6 + r, soft), c.put(6, 6, pale), c.put(5, 6, pale),
        c.put(7, 6, pale), c.put(6, 5, pale), c.put(6, 7, pale);
  });
  spark("book", 4, 7, [](Canvas& c, int f) {
    f == 0   ? c.rect(1, 2, 5, 4, soft)
    : f == 1 ? c.rect(2, 1, 3, 5, pale)
    : f == 2 ? c.rect(3, 1, 1, 5, dim)
             : c.rect(2, 1, 3, 5, soft);
  });
  spark("nuke", 4, 5, [](Canvas& c, int f) { c.rect(1 + f % 2, 1, 2, 3 - f / 2, pale); });
  spark("protection", 4, 15, [](Canvas& c, int f) {
    c.polygon({{7.5, 1.0 + f}, {14.0 - f, 7.5}, {7.5, 14.0 - f}, {1.0 + f, 7.5}}, soft),
        c.polygon({{7.5, 3.0 + f}, {12.0 - f, 7.5}, {7.5, 12.0 - f}, {3.0 + f, 7.5}}, pale);
  });

  // An explosion lays hundreds of these on one another, and their light adds up. So one alone is a faint ember or a
  // thin mist; a few are fire, and only the middle burns white.
  workshop.draw("spr_par_explo_center", 1, 64, 64, [](Canvas& c, int) {
    cloud(c, "centre", 30, [](double heat) { return fire[heat > 0.6 ? 4 : heat > 0.4 ? 3 : heat > 0.2 ? 2 : 1]; });
  });
  workshop.draw("spr_par_explo_part", 1, 28, 28, [](Canvas& c, int) {
    cloud(c, "part", 13, [](double heat) { return rgb(heat > 0.55 ? 0x6b451d : heat > 0.3 ? 0x662f0a : 0x581a05); });
  });
  workshop.draw("spr_par_explo_smoke", 1, 32, 32, [](Canvas& c, int) {
    cloud(c, "smoke", 15, [](double heat) { return with_alpha(rgb(0xe0e0e0), std::min(0.16, heat * 0.35)); });
  });

  workshop.draw("spr_confetti", 11, 64, 64, 32, 48, [](Canvas& c, int frame) {
    Dice dice("confetti");
    const Ramp* colors[] = {&blood, &frost, &brass, &toxin, &magic};
    for (int scrap = 0; scrap < 46; ++scrap) {
      double angle = dice.between(-2.8, -0.35), speed = dice.between(2, 6), t = frame * 0.9;
      c.rect(int(32 + std::cos(angle) * speed * t), int(44 + std::sin(angle) * speed * t + t * t * 0.42),
             1 + (scrap + frame) % 2, 1 + scrap % 2, (*colors[scrap % 5])[3 + frame % 2]);
    }
  });
  workshop.draw("spr_firework", 16, 96, 96, [](Canvas& c, int frame) {
    double spread = 44 * (1 - std::pow(1 - std::min(1.0, frame / 11.0), 2.2));
    for (int ray = 0; ray < 26; ++ray) {
      double angle = ray * 0.2417, reach = spread * (ray % 2 ? 1 : 0.66), fall = frame * frame * 0.05;
      for (int tail = 0; tail < 4; ++tail) {
        double far = reach - tail * 3;
        if (far < 0 || (frame > 11 && (ray + tail + frame) % 3)) continue;
        c.put(int(48 + std::cos(angle) * far), int(48 + std::sin(angle) * far + fall),
              tail == 0  ? pale
              : tail < 2 ? soft
                         : dim);
      }
    }
    if (frame < 3) c.ellipse(48, 48, 4 + frame * 2, 4 + frame * 2, pale);
  });
  workshop.draw("spr_redstar", 1, 13, 13, [](Canvas& c, int) {
    for (int ray = 0; ray < 5; ++ray) {
      double a = ray * 1.25664 - 1.5708;
      c.polygon({{6.5 + 6 * std::cos(a), 6.5 + 6 * std::sin(a)},
                 {6.5 + 2.6 * std::cos(a + 0.63), 6.5 + 2.6 * std::sin(a + 0.63)},
                 {6.5, 6.5},
                 {6.5 + 2.6 * std::cos(a - 0.63), 6.5 + 2.6 * std::sin(a - 0.63)}},
                blood[3]);
    }
    c.put(6, 6, blood[4]), c.put(6, 4, blood[4]);
  });

  workshop.draw("spr_sigil_buff_circle", 1, 40, 20, [](Canvas& c, int) {
    for (int step = 0; step < 120; ++step) {
      double a = step * 0.05236;
      c.put(int(20 + 19 * std::cos(a)), int(10 + 9 * std::sin(a)), blood[3]);
      if (step % 10 < 6) c.put(int(20 + 15 * std::cos(a)), int(10 + 6.6 * std::sin(a)), blood[2]);
    }
  });
  workshop.draw("spr_teleportationHole", 1, 96, 96, [](Canvas& c, int) {
    c.each([](int x, int y, Color) {
      double dx = x - 47.5, dy = y - 47.5, far = std::hypot(dx, dy) / 46 + 0.05 * std::sin(std::atan2(dy, dx) * 9);
      return far > 1 ? clear : far > 0.9 ? magic[2] : far > 0.82 ? magic[1] : rgb(0x020106);
    });
  });
  workshop.draw("spr_teleportationGravity", 1, 256, 256, [](Canvas& c, int) {
    c.each([](int x, int y, Color) {
      double dx = x - 127.5, dy = y - 127.5, far = std::hypot(dx, dy) / 126;
      if (far >= 1) return clear;
      double arm = std::pow(std::max(0.0, std::sin(std::atan2(dy, dx) * 3 + std::log(far + 0.05) * 5)), 2);
      return with_alpha(mix(magic[3], frost[3], far), arm * (1 - far) * std::min(1.0, far * 4));
    });
  });
}

}  // namespace world

// Pictures over the whole screen. Those that the game multiplies are exactly white where nothing
// changes, so that a calm screen stays untouched.
#include "overlays.h"

#include "faces.h"
#include "kit/dice.h"

using namespace kit;

namespace {

// 0 in the middle of the picture, 1 at its corners
double to_corner(const Canvas& canvas, int x, int y) {
  double dx = (x + 0.5) / canvas.width() * 2 - 1, dy = (y + 0.5) / canvas.height() * 2 - 1;
  return std::hypot(dx, dy) / 1.41421;
}

// A picture made of veils: at each pixel a colour and how strongly it lies there
void veil(Canvas& canvas, const std::function<Color(double corner, int x, int y)>& at) {
  canvas.each([&](int x, int y, Color) { return at(to_corner(canvas, x, y), x, y); });
}

// Branching lines, strong near the edges of the picture: veins and cracks
double veins(double x, double y, std::uint64_t seed, double thickness) {
  double wide = 0.72 * noise(x / 34, y / 34, seed) + 0.28 * noise(x / 11, y / 11, seed + 4),
         fine = noise(x / 13, y / 13, seed + 9);
  return std::max(std::clamp(1 - std::abs(wide - 0.5) / thickness, 0.0, 1.0),
                  0.6 * std::clamp(1 - std::abs(fine - 0.5) / (thickness * 0.8), 0.0, 1.0));
}

// Runs of a thick liquid from the top; `depth` 0 to 1 is how far they reach
void curtain(Canvas& canvas, std::uint64_t seed, double depth, const Ramp& ramp) {
  for (int x = 0; x < canvas.width(); ++x) {
    double run = depth * (0.45 + 0.35 * noise(x / 26.0, 1, seed) + 0.5 * std::pow(noise(x / 5.0, 3, seed + 2), 3));
    int end = int(canvas.height() * std::min(run, 0.98));
    for (int y = 0; y < canvas.height(); ++y) {
      if (y > end)
        canvas.put(x, y, palette::white);
      else if (end - y < 3)
        canvas.put(x, y, ramp[3]);
      else
        canvas.put(x, y,
                   dithered(ramp, 0.52 - 0.3 * y / canvas.height() + 0.15 * noise(x / 6.0, y / 30.0, seed), x, y));
    }
  }
}

// Jaws that close on the picture from above and below. Towards the corners the gums swell and the fangs grow, so that
// the middle stays free.
void jaws(Canvas& canvas) {
  Dice dice("fangs");
  for (const bool upper : {true, false}) {
    const auto lay = [&](int x, int y, Color color) { canvas.blend(x, upper ? y : canvas.height() - 1 - y, color); };
    const auto aside = [](double x) { return std::pow(x / 160 - 1, 2); };
    const auto gum = [&](double x) { return 2 + 8 * aside(x) + 3 * noise(x / 9, upper, 74); };
    for (double left = -5, width; left < canvas.width(); left += width) {
      width = dice.between(8, 15);
      const double middle = left + width / 2, root = gum(middle) - 2, lean = dice.between(-3, 3);
      const double length = (10 + 12 * aside(middle)) * dice.between(0.7, 1.3);
      for (int x = int(left) - 3; x <= int(left + width) + 3; ++x)
        for (int y = int(root); y < int(root + length); ++y) {
          const double down = (y - root) / length, half = width / 2 * std::pow(1 - down, 1.15);
          const double across = (x + 0.5 - middle - lean * down * down) / half;
          if (std::abs(across) > 1) continue;
          const double light = 0.72 - 0.45 * std::abs(across + 0.3) - 0.15 * noise(x / 2.0, y / 5.0, 75);
          const Color tooth = dithered(palette::bone, light, x, y);
          lay(x, y, across > 0.6 ? palette::ink : mix(tooth, palette::blood[1], 0.9 - 2.2 * down));
        }
    }
    for (int x = 0; x < canvas.width(); ++x)
      for (int y = 0; y < gum(x); ++y) lay(x, y, dithered(palette::blood, 0.12 + 0.42 * std::pow(y / gum(x), 3), x, y));
  }
}

}  // namespace

void draw_overlays(Album& album) {
  // A heart that beats twice: frame 0 is the rest between two beats and shows nothing.
  album.draw("spr_panicPulse", [](Canvas& canvas, int frame) {
    auto beat = [&](double at, double strength) { return strength * std::exp(-std::pow((frame - at) / 1.6, 2)); };
    if (frame > 0) canvas.fill(with_alpha(palette::white, std::max(0.0, beat(4, 0.2) + beat(10, 0.13) - 0.004)));
  });

  Face_of_fear faces[3];
  faces[0].mouth = 0.42, faces[0].eyes = palette::white, faces[0].pupil = 0.2, faces[0].light = 0.8;
  faces[1].skin = &palette::flesh, faces[1].mouth = 0.3, faces[1].eyes = palette::fire[4], faces[1].horn = 0.5,
  faces[1].seed = 8;
  faces[2].skin = &palette::cloth, faces[2].mouth = 0.55, faces[2].eyes = palette::blood[4], faces[2].teeth = 13,
  faces[2].seed = 21;
  for (int index = 0; index < 3; ++index)
    album.draw("spr_panicscreamer" + std::to_string(index + 1), [&](Canvas& canvas, int frame) {
      Face_of_fear face = faces[index];
      if (frame == 1) face.mouth += 0.12, face.eye_size *= 1.25;
      draw_face(canvas, 200, frame ? 122 : 132, frame ? 150 : 122, face);
      // It is added to the screen, so black must be nothing.
      canvas.each(
          [](int x, int y, Color color) { return y % 3 == 0 || color == palette::ink ? clear : (void(x), color); });
    });

  // What speaks out of the dark: it comes near and sinks back. The game shows it at half its size.
  album.draw("spr_portrait_Hell", [](Canvas& canvas, int frame) {
    const double near = 0.5 - 0.5 * std::cos(frame / 14.0 * 6.2832);
    Canvas dark(48, 80);
    draw_face(dark, 24, 46, 25 + 3 * near,
              {.skin = &palette::stone, .pupil = 0.2, .mouth = 0.1 + 0.14 * near, .horn = 0.5, .light = 0.35 + 0.2 * near});
    canvas = dark.scaled(2);
  });

  album.draw("spr_overlay_wounds", [](Canvas& canvas, int) {
    veil(canvas, [](double corner, int x, int y) {
      double reach = std::clamp((corner - 0.42) / 0.5, 0.0, 1.0);
      double strength = reach * (0.35 + 0.65 * veins(x, y, 3, 0.05));
      return strength <= 0 ? palette::white : mix(palette::white, palette::blood[2], strength * 1.1);
    });
  });
  album.draw("spr_overlay_toxins", [](Canvas& canvas, int) {
    veil(canvas, [](double corner, int x, int y) {
      double blot = noise(x / 40.0, y / 40.0, 17) * 0.5 + noise(x / 14.0, y / 14.0, 18) * 0.2;
      double strength = std::clamp((corner + blot - 0.78) / 0.5, 0.0, 1.0);
      return strength <= 0 ? palette::white : mix(palette::white, palette::toxin[2], strength);
    });
  });

  // Both beat around the middle of the screen at two thirds of their size and are tinted.
  album.draw("spr_agonyScreen", [](Canvas& canvas, int) {
    veil(canvas, [](double corner, int x, int y) {
      double reach = std::clamp((corner - 0.3) / 0.42, 0.0, 1.0);
      return with_alpha(grey(int(130 + 125 * veins(x * 0.7, y * 0.7, 31, 0.07))), reach * reach * 0.95);
    });
  });
  album.draw("spr_poisonedScreen", [](Canvas& canvas, int) {
    veil(canvas, [](double corner, int x, int y) {
      double cell = noise(x / 22.0, y / 22.0, 43), ring = std::clamp(1 - std::abs(cell - 0.62) / 0.05, 0.0, 1.0);
      double reach = std::clamp((corner - 0.3) / 0.45, 0.0, 1.0);
      return with_alpha(grey(int(120 + 90 * cell + 45 * ring)), reach * (0.45 + 0.5 * cell));
    });
  });

  album.draw("spr_bloodscreen",
             [](Canvas& canvas, int frame) { curtain(canvas, frame ? 57 : 52, frame ? 1.1 : 1.35, palette::blood); });

  // Claws of darkness from all sides, four ways; the game tints them black.
  album.draw("spr_hurtscreen", [](Canvas& canvas, int frame) {
    veil(canvas, [&](double corner, int x, int y) {
      double dx = x - 160, dy = (y - 120) * 1.33, angle = std::atan2(dy, dx);
      double spike = noise(angle * 9 + 40, frame * 3.7, 61) * 0.75 + noise(angle * 27 + 90, frame * 5.1, 62) * 0.35;
      return corner > 1.12 - spike * 0.8
                 ? with_alpha(palette::white, std::clamp((corner - 1.12 + spike * 0.8) * 6, 0.3, 1.0))
                 : clear;
    });
  });
  album.draw("spr_infectionSplash", [](Canvas& canvas, int) {
    Dice dice("splash");
    for (int jet = 0; jet < 70; ++jet) {  // thrown from the middle of the picture
      double angle = dice.between(0, 6.2831853), from = dice.between(0, 130), length = dice.between(8, 70),
             size = dice.between(1.5, 9);
      auto at = [&](double away) { return Point{160 + away * 1.25 * std::cos(angle), 120 + away * std::sin(angle)}; };
      Point tail = at(from), head = at(from + length);
      const Color flat = jet % 3 ? palette::ink : palette::magic[0];
      canvas.limb(tail, head, size * 0.15, size * 0.8, Ramp{{flat, flat, flat, flat, palette::magic[1]}});
      for (int drop = 0; drop < 3; ++drop) {
        Point flung = at(from + length + size * dice.between(1.2, 4));
        canvas.ellipse(flung.x + dice.between(-4, 4), flung.y + dice.between(-4, 4), size * 0.2, size * 0.18, flat);
      }
      canvas.rect(int(head.x), int(head.y), 1 + int(size / 5), int(size * dice.between(1, 6)), palette::ink);
    }
  });
  album.draw("spr_maniacScreen", [](Canvas& canvas, int) {
    veil(canvas, [](double corner, int x, int y) {
      double scratch = veins(x * 0.25, y * 2.2, 71, 0.03);
      double reach = std::clamp((corner - 0.5) / 0.5, 0.0, 1.0);
      return with_alpha(mix(palette::blood[0], palette::blood[3], scratch), reach * (0.55 + 0.45 * scratch));
    });
    jaws(canvas);
  });
  album.draw("spr_sorceryScreen", [](Canvas& canvas, int) {
    veil(canvas, [](double corner, int x, int y) {
      double smoke = noise(x / 46.0, y / 28.0, 81) * 0.6 + noise(x / 17.0, y / 11.0, 82) * 0.4;
      double reach = std::clamp((corner - 0.38) / 0.6, 0.0, 1.0);
      return with_alpha(mix(rgb(0x04283c), spell::sorcery, smoke), reach * (0.3 + 0.6 * smoke));
    });
  });

  // Film grain: the game brightens the screen by it, so black is nothing.
  album.draw("spr_screenNoise", [](Canvas& canvas, int frame) {
    Dice dice(std::uint64_t(900 + frame));
    canvas.each([&](int, int, Color) { return grey(dice.chance(0.4) ? dice.whole(1, 3) * 14 : 0); });
  });

  album.draw("spr_concussion", [](Canvas& canvas, int frame) {
    Dice dice("ringing ears");
    if (frame == 0) canvas.fill(palette::white);
    if (frame == 1) canvas.each([&](int, int y, Color) { return grey(dice.whole(0, 3) * 60 + (y % 2 ? 0 : 30), 170); });
    if (frame == 2)
      veil(canvas, [](double corner, int, int) {
        return with_alpha(palette::ink, std::clamp((corner - 0.15) / 0.6, 0.0, 1.0));
      });
  });

  // While the game is saved, a sigil is written in the upper right corner and burns out.
  album.draw("spr_savingScreen", [](Canvas& canvas, int frame) {
    double written = std::min(1.0, frame / 11.0), left = frame < 12 ? 1 : 1 - (frame - 11) / 7.0;
    auto dot = [&](double x, double y) {
      canvas.blend(int(x), int(y), with_alpha(palette::white, left));
      canvas.blend(int(x), int(y) + 1, with_alpha(palette::white, left * 0.4));
    };
    for (int step = 0; step < 90 * written; ++step) {
      double angle = step / 90.0 * 6.2831853;
      dot(298 + 11 * std::sin(angle), 36 - 11 * std::cos(angle));
    }
    for (int side = 0; side < 5 * written; ++side)
      for (int step = 0; step < 20; ++step) {
        double from = side * 2 * 1.2566371, to = from + 2 * 1.2566371, share = step / 20.0;
        dot(298 + 10 * (std::sin(from) * (1 - share) + std::sin(to) * share),
            36 - 10 * (std::cos(from) * (1 - share) + std::cos(to) * share));
      }
  });

  // 0 to 4 hide the picture behind moving noise, 5 to 9 are grain over everything.
  album.draw("spr_deathBG", [](Canvas& canvas, int frame) {
    Dice dice(std::uint64_t(300 + frame));
    canvas.each([&](int, int y, Color) {
      if (frame < 5) return mix(palette::ink, palette::cloth[1], std::pow(dice.unit(), 3) * (y % 2 ? 1 : 0.6));
      return dice.chance(0.12) ? grey(dice.chance(0.5) ? 255 : 0, 10 + dice.whole(0, 18)) : clear;
    });
  });

  // The picture's worn edge, over everything that the game shows
  album.draw("spr_gameborder", [](Canvas& canvas, int) {
    veil(canvas,
         [](double corner, int, int) { return with_alpha(palette::ink, std::clamp((corner - 0.86) / 0.3, 0.0, 1.0)); });
  });
  album.draw("spr_camera_gui", [](Canvas& canvas, int) {
    Color line = rgb(0x40ff60, 130);
    canvas.frame(16, 12, 288, 216, line);
    canvas.line(152, 120, 168, 120, line), canvas.line(160, 112, 160, 128, line);
  });
}

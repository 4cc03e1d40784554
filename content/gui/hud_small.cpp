// The HUD styles "Simplified" and "Accurate", and the marks over monsters
#include "fonts.h"
#include "hud.h"
#include "icons.h"

using namespace kit;

namespace {

constexpr Color bar_pit = rgb(0x0c0a14, 200), bar_edge = rgb(0x8a84a0);

int filled(int frame, int width) {
  return frame == 0 ? width : frame == 11 ? 0 : std::max(1, width - frame * width / 11);
}

void bar(Canvas& canvas, int width, int height, int frame, const Ramp& ramp) {
  canvas.rect(0, 0, width, height, bar_pit);
  canvas.frame(0, 0, width, height, frame == 11 ? palette::iron[2] : bar_edge);
  canvas.rect(1, 1, filled(frame, width - 2), height - 2, ramp[3]);
  canvas.rect(1, height - 2, filled(frame, width - 2), 1, ramp[2]);
}

}  // namespace

void draw_small_huds(Album& album) {
  album.draw("spr_hud_simple_icons", [](Canvas& canvas, int frame) {
    const std::string_view icons[] = {eye_icon, drop_icon, heart_icon};
    canvas.draw(pixels(icons[frame]).scaled(2), 1, 1);
    canvas.outline(palette::ink);
  });
  album.draw("spr_hud_simple_bar", [](Canvas& canvas, int frame) {
    bar(canvas, 16, 6, frame, frame < 5 ? palette::frost : frame < 8 ? palette::fire : palette::blood);
  });
  album.draw("spr_hud_simple_god", [](Canvas& canvas, int) { bar(canvas, 16, 6, 0, palette::brass); });

  // Labels 0 to 2, warnings 3 to 5, 7 for an empty meter
  album.draw("spr_hud_accurate_status", [](Canvas& canvas, int frame) {
    const Color colors[] = {palette::frost[3], palette::toxin[3], palette::blood[4]};
    if (frame < 3) {
      const char* const words[] = {"MIND", "TOXIN", "LIFE"};
      canvas.draw(lettering(words[frame], colors[frame], Face::mini), 0, -3);
    } else if (frame < 6) {
      canvas.draw(pixels("..O.. ..O.. .O#O. .O#O. OOOOO"), 0, 0);
      canvas.rect(7, 1, 3, 3, colors[frame - 3]);
    } else if (frame == 7) {
      canvas.draw(pixels("r...r .r.r. ..r.. .r.r. r...r"), 0, 0);
    }
  });
  album.draw("spr_hud_accurate_cell", [](Canvas& canvas, int frame) {
    canvas.rect(0, 0, 14, 5, frame ? palette::brass[3] : palette::toxin[2]);
    canvas.rect(0, 0, 14, 1, frame ? palette::brass[4] : palette::toxin[3]);
  });
  // What is missing lies over the full bar: frame 0 covers all of it, frame 100 almost nothing.
  album.draw("spr_hud_accurate_bar", [](Canvas& canvas, int frame) {
    canvas.rect(0, 0, 14, 5, rgb(0x1a1622));
    double share = frame / 100.0;
    int width = std::min(13, int(std::ceil(share * 14)));
    if (frame == 0) width = 0;
    Color color = share > 0.5 ? palette::toxin[2] : share > 0.2 ? palette::fire[2] : palette::blood[3];
    canvas.rect(0, 0, width, 5, color);
    canvas.rect(0, 0, width, 1, mix(color, palette::white, 0.3));
  });

  album.draw("spr_hud_monsterhp_classic", [](Canvas& canvas, int frame) { bar(canvas, 22, 5, frame, palette::blood); });
  album.draw("spr_hud_monsterhp_simple", [](Canvas& canvas, int frame) {
    canvas.rect(0, 0, 16, 3, palette::ink);
    canvas.rect(1, 1, filled(frame, 14), 1, palette::blood[3]);
  });
}

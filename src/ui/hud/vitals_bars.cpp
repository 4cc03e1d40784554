#include "ui/hud/vitals_bars.h"

#include <cmath>

#include "console/globals_cheats.h"
#include "core/preferences.h"
#include "player/globals_player.h"
#include "runtime/numbers.h"
#include "ui/hud/hd_art.h"

namespace {

struct Bar {
  double y;
  int frame;
  int icon;  // 0 sanity, 1 toxins, 2 health
};
constexpr int exhausted_icon = 3;

template <class Draw>
void draw_bars(double y, bool with_health, const Vitals& vitals, Draw draw_bar) {
  constexpr double distance = 8;
  const double meters[] = {vitals.sanity, vitals.toxins, vitals.health};
  // Without a bar for it, a deadly wound shows in the others.
  const bool bled_to_death = !with_health && vitals.health <= 0;
  for (int i = 0; i < (with_health ? 3 : 2); ++i) {
    const double meter = bled_to_death ? 0 : meters[i];
    const bool immortal = vitals.godmode && !bled_to_death;
    draw_bar(Bar{.y = y + i * distance,
                 .frame = immortal ? empty_bar_frame : bar_frame(meter),
                 .icon = meter <= 0 && !immortal ? exhausted_icon : i},
             immortal);
  }
}

}  // namespace

Vitals Vitals::of_player() {
  using namespace global;
  return {player_sanity, player_toxins, player_health, cheat_godmode};
}

int bar_frame(double meter) {
  if (meter >= 100) return 0;
  if (meter <= 0) return empty_bar_frame;
  return whole_of(std::ceil(10 - meter / 10));
}

void hud_draw_healthbars(double x, double y, int style, const Vitals& vitals) {
  draw_bars(y, style == hud_style::classic_advanced, vitals, [x](const Bar& bar, bool immortal) {
    draw::sprite(immortal ? Sprite("spr_hud_healthbar_godmode") : "spr_hud_healthbar_scale", bar.frame, x, bar.y);
    draw::sprite("spr_hud_healthbar_icons", bar.icon, x + 22, bar.y);
  });
}

void hud_draw_healthbars_hd(double x, double y, int style, const Vitals& vitals) {
  draw_bars(y, style == hud_style::hd_advanced, vitals, [x](const Bar& bar, bool immortal) {
    const double icon_x = x + 23.5;
    draw::sprite("spr_hud_hd_cell_healthbar", 0, x, bar.y, hd_cell);
    draw::sprite(immortal ? Sprite("spr_hud_hd_cell_healthbar_god") : "spr_hud_hd_cell_healthbar_scale", bar.frame, x,
                 bar.y, hd_art);
    draw::sprite("spr_hud_hd_cell_condition", 0, icon_x, bar.y, hd_cell);
    draw::sprite("spr_hud_healthbar_icons", bar.icon, icon_x, bar.y);
  });
}

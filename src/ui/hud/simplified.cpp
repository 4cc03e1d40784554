#include "console/globals_cheats.h"
#include "level/globals_gamemode.h"
#include "player/globals_player.h"
#include "runtime/draw.h"
#include "ui/hud/hud_parts.h"
#include "ui/hud/run_marks.h"
#include "ui/hud/vitals_bars.h"

// Three signs with a short bar under each.
void hud_draw_simple(ControllerObject&) {
  using namespace global;
  double x = 0;
  int icon = 0;
  for (const double meter : {player_sanity, player_toxins, player_health}) {
    draw::sprite("spr_hud_simple_icons", icon++, x, 0);
    if (cheat_godmode)
      draw::sprite("spr_hud_simple_god", empty_bar_frame, x, 16);
    else
      draw::sprite("spr_hud_simple_bar", bar_frame(meter), x, 16);
    x += 17;
  }
  const bool lap = gamemode_deathrun > 0;
  if (lap) draw_lap_mark(25);
  if (gamemode_randomrun) draw_random_run_text(1, lap ? 35 : 25);
}

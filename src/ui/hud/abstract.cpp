#include "console/globals_cheats.h"
#include "core/game_time.h"
#include "level/controller_object.h"
#include "level/globals_gamemode.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "runtime/draw.h"
#include "ui/hud/hud_parts.h"
#include "ui/hud/run_marks.h"

// A heart that beats faster the less sanity is left, and darkens with toxins; beside it a small figure of the player.

namespace {

constexpr double figure_x = 14;

Sprite poison() {
  const double toxins = global::player_toxins;
  if (toxins >= 90) return {};
  if (toxins >= 75) return "spr_HUDHeartPoisonLow";
  if (toxins >= 50) return "spr_HUDHeartPoisonMenium";
  if (toxins >= 25) return "spr_HUDHeartPoisonHigh";
  if (toxins > 0) return "spr_HUDHeartPoisonCritic";
  return "spr_HUDHeartPoisoned";
}

double beat() {
  const double sanity = global::player_sanity;
  return sanity >= 75 ? 0.1 : sanity >= 50 ? 0.18 : sanity >= 25 ? 0.25 : sanity >= 10 ? 0.32 : 0.4;
}

void beat_on(ControllerObject& level) {
  using namespace global;
  double& frame = level.hud.hud_image_index;
  if (a_meter_is_empty()) {
    level.hud.hud_portrait = "spr_HUDHeartDeath";
    if (frame < 7) frame += 0.25 * frame_units();
    return;
  }
  level.hud.hud_portrait = hud_player_hurt ? Sprite("spr_HUDHeartHurt") : "spr_HUDHeartNormal";
  frame += (hud_player_hurt ? 0.25 : beat()) * frame_units();
  if (frame <= 4) return;
  frame = 0;
  hud_player_hurt = false;
}

void draw_figure(const PlayerObject& player) {
  if (a_meter_is_empty())
    draw::sprite("spr_HUDZozDeath", player.image_indexx, figure_x, 0);
  else
    draw::sprite(player.player_sneaking ? Sprite("spr_HUDZozSneak") : "spr_HUDZozWalk",
                 player.spd > 0 ? player.image_indexx : 1, figure_x, 0);
}

}  // namespace

void hud_draw_small(ControllerObject& level) {
  using namespace global;
  if (player_toxins > 0) draw::sprite(level.hud.hud_portrait, level.hud.hud_image_index, 0, 0);
  if (!hud_player_hurt && player_sanity > 0) draw::sprite(poison(), level.hud.hud_image_index, 0, 0);
  if (cheat_godmode) draw::sprite("spr_HUDHeartGod", 0, 0, 0);
  if (const PlayerObject* player = first<PlayerObject>(); player && !gamemode_arcade) draw_figure(*player);
  beat_on(level);
  if (gamemode_deathrun > 0) draw_lap_mark(17);
  if (gamemode_randomrun) draw_random_run_mark(figure_x, 0);
}

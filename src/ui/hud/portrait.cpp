#include "console/globals_cheats.h"
#include "core/game_time.h"
#include "core/preferences.h"
#include "level/controller_object.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "player/globals_character.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "runtime/numbers.h"
#include "runtime/sprites.h"
#include "ui/hud/hd_art.h"
#include "ui/hud/hud_parts.h"
#include "ui/hud/run_marks.h"
#include "ui/hud/vitals_bars.h"

// The box in the corner that shows how the player feels: a face in the story, their own character in the arcade.

namespace {

constexpr double bars_x = 16;  // beside the box

void draw_cell() { draw::sprite("spr_hud_portrait_cell", global::cheat_godmode, 0, 0); }

void draw_cell_hd() {
  draw::sprite("spr_hud_hd_cell_portrait", 0, 0, 0, hd_cell);
  if (global::cheat_godmode) draw_glowing("spr_hud_hd_cell_portrait", 1, 0, 0, hd_art);
}

void draw_bars() { hud_draw_healthbars(bars_x, 0, global::config_hud, Vitals::of_player()); }
void draw_bars_hd() { hud_draw_healthbars_hd(bars_x, 0, global::config_hud, Vitals::of_player()); }

// ---- The story's face ----

void draw_face(const ControllerObject& level) {
  draw::sprite(level.hud.hud_portrait, level.hud.hud_image_index, 0, 0);
  if (level.hud.hud_maniac_term) draw::sprite("spr_HUD_Maniac", level.hud.hud_image_index, 0, 0);
}

void draw_fate() {
  if (global::cheat_godmode) draw::sprite("spr_HUD_Zoz_immortal", 0, 0, 0);
  if (global::lantern_death) draw::sprite("spr_HUD_Zoz_lantern", 1, 0, 0);
}

Sprite calm_face() {
  constexpr Sprite faces[] = {"spr_HUD_Zoz_default", "spr_HUD_wounds_low", "spr_HUD_wounds_med", "spr_HUD_wounds_high"};
  const PlayerObject* player = first<PlayerObject>();
  return faces[player ? static_cast<int>(clamped(player->wounds_state, 0, 3)) : 0];
}

// ---- The arcade's character ----

// A dying player sees one of five pictures in place of the character, and one close to madness glimpses it.
struct Agony {
  int picture;  // -1 for none
  double alpha = 1;
};

Agony agony() {
  using namespace global;
  if (lantern_death) return {4};
  if (player_health <= 0) return {2};
  if (player_sanity <= 0) return {0};
  if (player_toxins <= 0) return {1};
  if (player_sanity < low_sanity) return {3, chance::real(0.5)};
  return {-1};
}

void draw_static_noise() {
  if (!chance::one_in(2)) return;
  for (int across = 0; across < 14; ++across)
    for (int down = 0; down < 14; ++down) draw::point(1 + across, 1 + down, color::gray, chance::real(0.75));
}

void draw_head_of_character() {
  constexpr SheetPlace head{.part = {.left = 42, .top = 4, .width = 14, .height = 14}, .x = 1, .y = 1};
  const PlayerObject* player = first<PlayerObject>();
  if (!player) return;
  if (sprites::exists(player->e_temp_sprite))
    draw::sprite_part(player->e_temp_sprite, 0, head.part, head.x, head.y);
  else if (player->e_sprite.empty())
    player->draw_custom_character(head);
  else
    player->draw_preset_character(head);
}

void draw_picture(ControllerObject& level) {
  if (const Agony shown = agony(); shown.picture >= 0) {
    draw::sprite("spr_hud_portrait_arcade", shown.picture, 0, 0, {.alpha = shown.alpha});
    draw_static_noise();
  } else {
    draw_head_of_character();
  }
  if (level.feelings.pain_alpha <= 0) return;
  const draw::Keep keep;
  draw::set_blend(draw::Blend::multiply);
  draw::set_color(color::rgb(255, level.feelings.painRGB, level.feelings.painRGB));
  draw::rectangle(0, 0, 14, 14);
}

void draw_run_marks() {
  using namespace global;
  const bool advanced = config_hud == hud_style::classic_advanced || config_hud == hud_style::hd_advanced;
  const bool lap = gamemode_deathrun > 0;
  if (lap) draw_lap_mark(advanced ? 25 : 17);
  if (gamemode_randomrun) draw_random_run_mark(0, lap && !advanced ? 27 : 16);
}

}  // namespace

void hud_animate_big(ControllerObject& level) {
  using namespace global;
  // Answers whether the face has come to its end and begins anew.
  const auto play = [&level](Sprite face, double speed, double last_frame) {
    level.hud.hud_portrait = face;
    level.hud.hud_image_index += speed * frame_units();
    if (level.hud.hud_image_index <= last_frame) return false;
    level.hud.hud_image_index = 0;
    return true;
  };

  level.hud.hud_maniac_term = false;
  if (a_meter_is_empty()) {
    level.hud.hud_portrait = "spr_HUD_Zoz_death";
    if (level.hud.hud_image_index < 11) level.hud.hud_image_index += 0.2 * frame_units();
  } else if (player_infected) {
    if (play("spr_HUD_Zoz_infection", 0.25, 15)) hud_player_hurt = false;
  } else if (hud_player_hurt) {
    if (play("spr_HUD_Zoz_hurt", 0.25, 7)) hud_player_hurt = false;
  } else if (player_sanity < low_sanity) {
    play("spr_HUD_Zoz_panic", 0.025, 4);
  } else {
    play(calm_face(), 0.025, 6);
    level.hud.hud_maniac_term = player_maniac_state && !cheat_godmode;
  }
}

void hud_draw_big(ControllerObject& level) {
  draw_cell();
  draw_face(level);
  draw_bars();
  draw_fate();
}

void hud_draw_big_hd(ControllerObject& level) {
  draw_cell_hd();
  draw_face(level);
  draw_bars_hd();
  draw_fate();
}

void hud_draw_arcade(ControllerObject& level) {
  draw::pane(0, 0, 15, 15, color::black);
  draw::pane(0, 0, 15, 15, global::customplayer_eyes_color, 0.25);
  draw_picture(level);
  draw_cell();
  draw_bars();
  draw_run_marks();
}

void hud_draw_arcade_hd(ControllerObject& level) {
  draw_cell_hd();
  draw_picture(level);
  draw_bars_hd();
  draw_run_marks();
}

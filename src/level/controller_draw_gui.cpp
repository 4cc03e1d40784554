#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/preferences.h"
#include "core/screen_anchors.h"
#include "enemies/monster_lantern_object.h"
#include "entities/core/screen_layers.h"
#include "level/controller_object.h"
#include "level/developer_pages.h"
#include "level/game_logo.h"
#include "level/globals_level.h"
#include "level/level_hud.h"
#include "player/globals_player.h"
#include "player/player_object.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"

// What lies over the whole screen of a level: how the player feels, the pictures of map entities, and the HUD.

namespace {

using draw::Blend;

void fill_screen_with(Blend blend, Color color, double alpha) {
  const draw::Keep keep;
  draw::set_blend(blend);
  fill_screen(color, alpha);
}

void draw_panic_screamer() {
  const draw::Keep keep;
  draw::set_blend(Blend::add);
  constexpr Sprite faces[] = {"spr_panicscreamer1", "spr_panicscreamer2", "spr_panicscreamer3"};
  draw::sprite(chance::choose(faces), chance::whole(0, 1), 160 + chance::whole(-16, 24), 120 + chance::whole(-16, 16),
               {.xscale = chance::real(1, 1.3), .yscale = chance::real(1, 1.3),
                .angle = double(chance::whole(-8, 8)), .alpha = 0.5});
}

void draw_nuke_glow(double left_y, double right_y) {
  const draw::Keep keep;
  draw::set_blend(Blend::add);
  draw::sprite("spr_glow_nuke", 0, 0, left_y, {.tint = color::orange, .alpha = 0.5});
  draw::sprite("spr_glow_nuke", 0, 320, right_y, {.xscale = -1, .tint = color::orange, .alpha = 0.5});
}

// The lantern's light blinds whoever comes near.
void draw_lantern_danger() {
  constexpr double reach = 80;
  const PlayerObject* player = first<PlayerObject>();
  if (!player) return;
  const MonsterLanternObject* lantern = nearest<MonsterLanternObject>(player->x, player->y);
  if (!lantern) return;
  const double distance = distance_between(player->x, player->y, lantern->x, lantern->y);
  fill_screen(color::white, clamped((reach - distance) / reach * 0.4, 0, 0.4));
}

void draw_blood_curtain(double back, double front) {
  const draw::Keep keep;
  draw::set_blend(Blend::multiply);
  draw::sprite("spr_bloodscreen", 0, 0, -32, {.yscale = back});
  draw::sprite("spr_bloodscreen", 1, 0, -32, {.yscale = front});
}

void draw_powers_and_dangers(const Powers& powers, const Feelings& feelings) {
  using namespace global;
  if (rune_quad) fill_screen(color::blue, 0.1);
  if (rune_protection) fill_screen(color::orange, 0.1);
  if (rune_nuke) draw_nuke_glow(powers.nuke_L, powers.nuke_R);
  draw_lantern_danger();
  if (feelings.maniac_screen_draw)
    draw::sprite("spr_maniacScreen", 0, 0, 0, {.alpha = feelings.maniac_screen_alpha * maniac_hud_transparency});
  if (sorcery_progress) draw::sprite("spr_sorceryScreen", 0, 0, 0, {.alpha = powers.sorceryAlpha});
}

void draw_suffering(Feelings& feelings, const Death& death, bool player_alive) {
  using namespace global;
  feelings.overlay_wounds.draw();
  feelings.overlay_toxins.draw();
  feelings.agony_wounds.draw();
  feelings.agony_toxins.draw();
  if (player_health <= 0) draw_blood_curtain(death.bloodscreen_scaleA, death.bloodscreen_scaleB);
  if (feelings.pain_alpha > 0) fill_screen_with(Blend::multiply, color::rgb(255, feelings.painRGB, feelings.painRGB), 1);
  if (feelings.protecAlpha > 0) fill_screen_with(Blend::add, color::orange, feelings.protecAlpha);
  if (!player_alive) {
    fill_screen_with(Blend::multiply, death.death_screen_color, 1);
    if (death.timerToDeath <= 0) fill_screen(color::red, death.deathAlpha);
  }
  if (feelings.player_infection_term)
    draw::sprite("spr_hurtscreen", chance::whole(0, 3), 0, 0, {.tint = color::black, .alpha = chance::real(0.5, 0.75)});
  if (feelings.infection_alpha > 0) {
    draw::sprite("spr_infectionSplash", feelings.infection_image, 0, 0, {.alpha = feelings.infection_alpha});
    feelings.infection_alpha -= 0.02 * frame_units();
  }
  if (lantern_death) fill_screen(color::white, death.lanternAlpha);
}

void draw_grain(double frame) {
  const draw::Keep keep;
  draw::set_blend(draw::Factor::destination_color, draw::Factor::one);  // it brightens what is bright
  const double size = global::config_noise;
  draw::sprite("spr_screenNoise", frame, 0, 0, {.xscale = size, .yscale = size});
}

}  // namespace

void ControllerObject::draw_gui() {
  using namespace global;
  draw::sprite("spr_panicPulse", feelings.panicPulseAmnim, 0, 0, {.xscale = 320, .yscale = 240, .tint = color::red});
  if (!game_freeze && feelings.panic_screamer) draw_panic_screamer();
  draw_powers_and_dangers(powers, feelings);
  draw_suffering(feelings, death, player_alive_term);
  if (config_noise) draw_grain(hud.noise);
  if (collect_alpha > 0) {
    fill_screen(color::olive, collect_alpha);
    collect_alpha -= 0.05 * frame_units();
  }

  const ScreenLayers layers;
  layers.draw_below_hud();
  fill_screen(color::red, saving.onsave_alpha);
  if (config_gui) draw_level_hud(*this);
  layers.draw_above_hud();
  if (!game_freeze) draw_tutorial_hint(hints);
  fill_screen(color::black, level_fade_alpha);
  game_logo().draw();
  if (developer) draw_developer_page_on_screen();
  hud.inspector_array.clear();
}

#include "core/edged_text.h"
#include "core/fonts.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/hands_now.h"
#include "core/preferences.h"
#include "core/which_core.h"
#include "enemies/slime_object.h"
#include "level/controller_object.h"
#include "level/developer_pages.h"
#include "level/globals_level.h"
#include "level/level_hud.h"
#include "level/personal_hell.h"
#include "level/score_number_object.h"
#include "player/combat_system_object.h"
#include "player/cursor_object.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "render/firework_object.h"
#include "render/glare.h"
#include "render/lightmap.h"
#include "render/thunder_bolt.h"
#include "render/thunder_object.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "world/levelflow/arcade_void_object.h"

// What a level draws over its room: first the dark, then everything that the dark must not touch.

namespace {

using draw::Blend;

void draw_darkness(ViewSquare& lightmap) {
  const Surface& surface = lightmap.prepare();
  {
    const Surface::Target target(surface);
    draw::clear(color::mix(color::black, global::level_lightmap, clamped(global::level_lightmap_alpha, 0, 1)));
    const draw::Keep keep;
    draw::set_blend(Blend::add);
    light_set_lightmap(lightmap.corner().x, lightmap.corner().y);
  }
  const draw::Keep keep;
  draw::set_blend(Blend::multiply);
  lightmap.show();
}

// Monsters' spit swallows light.
void darken_around_slime(bool cinematic) {
  const double center_x = view::x + view::width / 2, center_y = view::y + view::height / 2;
  for (const SlimeObject& slime : all<SlimeObject>()) {
    const double distance = distance_between(slime.x, slime.y, center_x, center_y);
    if (cinematic) {
      const double alpha = clamped((240 - distance) / 240 * chance::real(0.15, 0.25), 0.1, 0.25);
      draw::sprite("spr_bleak_black", 0, slime.x, slime.y, {.xscale = 2, .tint = color::black, .alpha = alpha});
    }
    const double size = 0.25 + clamped(distance / 128, 0, 0.75);
    draw::sprite("spr_glow_fire", 0, slime.x, slime.y,
                 {.xscale = size, .yscale = size, .tint = color::black, .alpha = chance::real(0.5, 0.75)});
  }
}

void draw_glare(ViewSquare& bloom) {
  enum { off, classic, cinematic };
  if (global::config_bloom != classic && global::config_bloom != cinematic) return;
  const Surface& surface = bloom.prepare();
  {
    const Surface::Target target(surface);
    draw::clear(color::black);
    const draw::Keep keep;
    draw::set_blend(Blend::add);
    if (global::config_bloom == classic)
      light_set_glow(bloom.corner().x, bloom.corner().y);
    else
      light_set_glow_cinema(bloom.corner().x, bloom.corner().y);
  }
  darken_around_slime(global::config_bloom == cinematic);
  const draw::Keep keep;
  draw::set_blend(Blend::add);
  bloom.show();
}

void draw_lightning() {
  if (exists<ThunderObject>()) {
    const Surface::Target target(thunder_surface());
    for (const ThunderObject& thunder : all<ThunderObject>()) {
      const List& colors = *thunder.col;
      if (colors.size() >= 3)
        thunder_start(thunder.x, view::y - 32, thunder.x, thunder.y, colors[0].whole(), colors[1].whole(),
                      colors[2].whole(), 16, 32);
    }
  }
  const Surface& lightning = global::surface_thunder;
  if (!lightning.exists()) return;
  {
    const draw::Keep keep;
    draw::set_blend(Blend::add);
    lightning.draw(0, 0);
  }
  const Surface::Target target(lightning);
  draw::clear(color::black, 0);
}

void draw_hole(double x, double y, double xscale, double yscale, int most_tilt, double alpha) {
  draw::sprite("spr_teleportationHole", 0, x, y,
               {.xscale = xscale, .yscale = yscale, .angle = double(chance::whole(0, most_tilt)), .alpha = alpha});
}

void draw_pull(double x, double y, double xscale, double yscale, double angle, double alpha) {
  const draw::Keep keep;
  draw::set_blend(Blend::add);
  draw::sprite("spr_teleportationGravity", 0, x, y,
               {.xscale = xscale, .yscale = yscale, .angle = angle, .alpha = alpha});
}

// Void Out tears a hole open at the player and one where they aim.
void draw_voidout(const Instance& level) {
  const CombatSystemObject* magic = first<CombatSystemObject>();
  if (!magic) return;
  const Instance* player = first<PlayerObject>();
  const Instance* cursor = first<CursorObject>();
  if (!player) player = &level;
  if (!cursor) cursor = &level;
  const double alpha = magic->teleport_alpha;
  draw_hole(player->x, player->y, magic->teleport_size_b, magic->teleport_size_b, 16, alpha);
  draw_pull(player->x, player->y, 0.25, 0.25, magic->teleport_image_angle, alpha);
  draw_hole(cursor->x, cursor->y, magic->teleport_size_a, magic->teleport_size_a, 16, alpha);
}

void draw_arcade_holes() {
  for (const ArcadeVoidObject& hole : all<ArcadeVoidObject>()) {
    draw_hole(hole.x, hole.y, hole.image_xscale, hole.image_yscale, 2, 1);
    draw_pull(hole.x, hole.y, -hole.image_xscale / 1.5, hole.image_yscale / 1.5, hole.void_rotation, 1);
  }
}

void draw_fireworks() {
  for (const FireworkObject& firework : all<FireworkObject>())
    draw::sprite("spr_firework", firework.image_indexx, firework.x, firework.y, {.tint = firework.firework_color});
}

void draw_scores() {
  const draw::Keep keep;
  draw::set_font(global::font_mini);
  draw::set_align(draw::Horizontal::center, draw::Vertical::middle);
  for (const ScoreNumberObject& score : all<ScoreNumberObject>()) {
    draw::set_alpha(score.alpha);
    draw::set_color(score.col);
    draw_edged_text(score.x, score.y, score.text);
  }
}

// ---- Where the player aims, and where they walk ----

void draw_walking_target(CursorObject& cursor) {
  if (global::config_controls == control_scheme::shooter || hands_now().walk) return;
  cursor.movement_index += frame_units();
  if (cursor.movement_index > 11) cursor.movement_index = 0;
  for (const PlayerObject& player : all<PlayerObject>())
    if (player.spd > 0) draw::sprite("spr_CursorTarget", cursor.movement_index, player.xx, player.yy);
}

void draw_cursor() {
  const int reach = !in_personal_hell() && player_alive() && hands_tremble() ? 2 : 0;
  for (CursorObject& cursor : all<CursorObject>()) {
    if (!cursor.visible) continue;
    const int right = chance::whole(-reach, reach), down = chance::whole(-reach, reach);
    draw::sprite(cursor.sprite_index, cursor.image_indexx, cursor.x + right, cursor.y + down);
    draw_walking_target(cursor);
  }
}

void draw_bare_cursor() {
  for (const CursorObject& cursor : all<CursorObject>())
    if (cursor.visible) draw::sprite("spr_cursor_supersmall", 0, cursor.x, cursor.y);
}

}  // namespace

void ControllerObject::draw() {
  if (!in_new_core()) draw_darkness(surface_lightmap);
  draw_glare(surface_bloom);
  draw_lightning();
  if (voidout) draw_voidout(*this);
  voidout = false;
  draw_arcade_holes();
  draw_fireworks();
  map.draw();

  if (global::config_gui) {
    for (const InteractionMarker& marker : interactions)
      draw::sprite("spr_gui_interaction", marker.type, marker.x, marker.y, {.alpha = chance::real(0.75, 1)});
    draw_teleport_hint();
    if (hud.hud_term_monsterhp) draw_health();
    draw_scores();
    draw_cursor();
  } else {
    draw_bare_cursor();
  }
  interactions.clear();

  if (global::developer) draw_developer_page_in_room();
}

#include "render/glare.h"

#include "entities/world/light_entity.h"
#include "player/facing.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "render/dev_lamps_object.h"
#include "render/light_kinds.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "world/props/cycler_christmastree_big_object.h"

// Each glow grows with its distance from the middle of the view, so that far lights flare more than the one that the
// player stands by, and most point there. The cinematic glare lays a streak under each, strongest in the middle.

namespace {

enum class Style { classic, cinematic };

struct Middle {
  double x = view::x + view::width / 2, y = view::y + view::height / 2;
  double distance(draw::Corner from) const { return distance_between(from.x, from.y, x, y); }
};

double growth(double distance, double most) { return clamped(distance / 128, 0, most); }
double streak_alpha(double distance, double alpha, double least, double most) {
  return clamped((240 - distance) / 240 * alpha, least, most);
}

void draw_streak(const RoomLayer& layer, draw::Corner at, double width, double height, double angle, Color tint,
                 double alpha) {
  layer.sprite("spr_bleak", 0, at.x, at.y,
               {.xscale = width, .yscale = height, .angle = angle, .tint = tint, .alpha = alpha});
}

void draw_glow(const LightKind& kind, const Glow& glow, const Instance& instance, const RoomLayer& layer,
               const Middle& middle, Style style) {
  const Bearing& bearing = glow.bearing;
  const Place place = bearing.place.value_or(kind.place);
  const double distance = middle.distance(bearing.measured_from.value_or(place).of(instance));
  const Color tint = glow.tint.value_or(kind.tint).of(instance);
  const Streak& streak = glow.streak;
  if (const double width = streak.width.of(instance); style == Style::cinematic && width > 0) {
    const Amount alpha = streak.alpha.value_or(glow.alpha);
    draw_streak(layer, streak.place.value_or(place).of(instance), width, streak.height.of(instance), 0, tint,
                streak_alpha(distance, alpha.of(instance), streak.least, alpha.most()));
  }

  const bool tall = bearing.height > 0 && !(bearing.keeps_shape && style == Style::cinematic);
  const double grown = growth(distance, bearing.most_growth);
  const double angle =
      bearing.angle == to_the_middle ? direction_to(instance.x, instance.y, middle.x, middle.y) : bearing.angle;
  const draw::Corner at = place.of(instance);
  layer.sprite(glow.sprite, 0, at.x, at.y,
               {.xscale = glow.size + grown, .yscale = (tall ? bearing.height : glow.size) + grown, .angle = angle,
                .tint = tint, .alpha = glow.alpha.of(instance)});
}

// ---- What the table can't tell ----

void draw_flashlight(const RoomLayer& layer, const Middle& middle, Style style) {
  if (!global::flashlight || a_meter_is_empty()) return;
  const double alpha = global::flashlight_flick > 0 ? chance::real(0.1) : 0.1;
  for (const PlayerObject& player : all<PlayerObject>()) {
    if (player.sprite == faces_back) continue;
    const double ahead = player.sprite == faces_right ? 4 : player.sprite == faces_left ? -5 : 2;
    const draw::Corner at{player.x + ahead, player.y + 3};
    const double distance = middle.distance(at);
    if (style == Style::cinematic)
      draw_streak(layer, at, 2, 2, 0, color::white, streak_alpha(distance, 0.25, alpha / 1.25, alpha));
    const double size = 0.5 + growth(distance, 0.75);
    layer.sprite("spr_glow_items", 0, at.x, at.y,
                 {.xscale = size, .yscale = size, .angle = direction_to(player.x, player.y, middle.x, middle.y),
                  .alpha = alpha});
  }
}

void draw_lamps(const RoomLayer& layer, const Middle& middle, Style style) {
  for (const DevLampsObject& lamp : all<DevLampsObject>()) {
    if (lamp.glare.empty() || !shines::lamp(lamp) || !near_view(lamp)) continue;
    const Sprite sprite = Sprite::named(lamp.glare);
    const double distance = middle.distance({lamp.x, lamp.y});
    const double alpha = sprite == Sprite("spr_glow_fire") ? chance::real(0.15, 0.2) : 0.25;
    if (style == Style::cinematic)
      draw_streak(layer, {lamp.x, lamp.y}, 2, 6 * lamp.glare_size, 0, lamp.light_color,
                  streak_alpha(distance, alpha, 0.1, 0.25));
    const double size = lamp.glare_size + growth(distance, 1.5 * lamp.glare_size);
    layer.sprite(sprite, 0, lamp.x, lamp.y,
                 {.xscale = size, .yscale = size, .angle = direction_to(lamp.x, lamp.y, middle.x, middle.y),
                  .tint = lamp.light_color, .alpha = alpha});
  }
}

void draw_light_entities(const RoomLayer& layer, const Middle& middle, Style style) {
  for (LightEntity& light : all<LightEntity>()) {
    if (!light.e_glare || !light.e_term_draw || !near_view(light)) continue;
    const double distance = middle.distance({light.x, light.y});
    const double alpha =
        light.e_light_pulse != 0 ? chance::real(light.e_glare_minAlpha, light.e_glare_alpha) : light.e_glare_alpha;
    if (style == Style::cinematic)
      draw_streak(layer, {light.x, light.y}, light.e_glare_cinx, light.e_glare_ciny, light.e_glare_cindir,
                  light.e_light_color, streak_alpha(distance, alpha, 0.1, alpha));
    const double grown = growth(distance, 0.75);
    light.draw_glare(light.x - layer.left, light.y - layer.top, light.e_glare_xscale + grown,
                     light.e_glare_yscale + grown, direction_to(light.x, light.y, middle.x, middle.y), alpha);
  }
}

void draw_fairy_lights(const RoomLayer& layer) {
  for (const CyclerChristmastreeBigObject& tree : all<CyclerChristmastreeBigObject>()) {
    const int bulbs = whole_of(tree.lt);
    layer.sprite("spr_lightTreeB", bulbs, tree.x, tree.y, {.tint = Tint("col", bulbs).of(tree), .alpha = 0.25});
  }
}

void draw_all(const RoomLayer& layer, Style style) {
  const Middle middle;
  draw_flashlight(layer, middle, style);
  draw_lamps(layer, middle, style);
  draw_light_entities(layer, middle, style);
  for (const LightKind& kind : light_kinds()) {
    if (kind.glows.empty()) continue;
    for_each_of_kind(kind.kind, [&](const Instance& instance) {
      if (!near_view(instance) || !kind.shines(instance)) return;
      for (const Glow& glow : kind.glows) draw_glow(kind, glow, instance, layer, middle, style);
    });
  }
  if (style == Style::cinematic) draw_fairy_lights(layer);
}

}  // namespace

void light_set_glow(double xview, double yview) { draw_all({xview, yview}, Style::classic); }
void light_set_glow_cinema(double xview, double yview) { draw_all({xview, yview}, Style::cinematic); }

#include "render/glare.h"

#include <optional>

#include "entities/world/light_entity.h"
#include "player/facing.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "render/dev_lamps_object.h"
#include "render/light_sources.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "world/props/cycler_christmastree_big_object.h"

// Each glow grows with its distance from the middle of the view, so that far lights flare more than the one that the
// player stands by, and most point there. The cinematic glare lays a streak under each, strongest in the middle.

namespace {

constexpr Color cyan = color::aqua, dark_red = color::maroon, ember = 0x0fd2fa;
constexpr Sprite items = "spr_glow_items", lights = "spr_glow_lights", projectiles = "spr_glow_projectiles",
                 fire = "spr_glow_fire";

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

// ---- The table ----

constexpr double to_the_middle = -1;

struct Streak {
  Amount width = 0, height = 0;  // 0: none
  std::optional<Amount> alpha = {};  // otherwise that of the glow
  double least = 0.1;
  std::optional<Place> place = {};   // otherwise that of the glow
};

struct Bearing {
  Place place = {};
  std::optional<Place> measured_from = {};  // otherwise the place
  double angle = to_the_middle;
  double most_growth = 0.75;
  double height = 0;         // where it differs from the size
  bool keeps_shape = false;  // but not in the cinematic glare
};

struct Glow {
  const char* kind;  // with the kinds below it
  Condition shines;
  Sprite sprite;
  double size;  // before it grows
  Tint tint;
  Amount alpha;
  Streak streak = {};
  Bearing bearing = {};
};

const std::vector<Glow>& glows() {
  using namespace shines;
  constexpr auto own_bloom = &PropLight::color_bloom;
  constexpr Place bulb = Place::bulb(), above{0, -8};
  static const std::vector<Glow> table = {
      // Ways and signs.
      {"obj_sigil", always, items, 0.5, color::red, 0.25, {2, 3}},
      {"ent_door", locked, items, 0.5, "e_temp_key", 0.25, {2, 3}},
      {"obj_portalIn", always, fire, 0.25, color::red, {0.1, 0.15}, {.width = 2, .height = 2, .place = above},
       {.measured_from = above, .angle = 0, .most_growth = 0.5}},
      {"obj_portalOut", always, items, 0.5, color::silver, {0.1, 0.25}, {.width = 2, .height = 2, .place = above},
       {.measured_from = above, .most_growth = 0.5}},
      {"obj_personal_ball", always, projectiles, 0.25, cyan, {0.1, 0.2}, {2, 1}, {.angle = 0}},
      {"obj_red_star", always, items, 0.5, color::red, 0.25, {2, 3}},
      // Pickups.
      {"obj_key", always, items, 0.5, "key_color", 0.25, {2, 2}},
      {"obj_item_personal", always, items, 0.25, cyan, 0.25, {2, 2}},
      {"obj_item_megahealth", always, items, 0.25, cyan, {0.15, 0.25}, {2, 2}},
      {"obj_item_vision", always, items, 0.25, 0xd2c8aa, {0.15, 0.25}, {2, 2}},
      {"obj_item_protection", always, items, 0.25, color::orange, {0.15, 0.25}, {2, 2}},
      {"obj_item_quad", always, items, 0.25, color::blue, {0.15, 0.25}, {2, 2}},
      // Fires, flames and bulbs.
      {"obj_light_flare_small", always, fire, 0.15, ember, {0.15, 0.2}, {2, 2}, {.place = {0, -2}, .angle = 0}},
      {"obj_light_flare_big", always, fire, 0.25, ember, {0.15, 0.2}, {.width = 2, .height = 3, .place = Place()},
       {.place = {0, -2}, .measured_from = Place(), .angle = 0}},
      {"obj_illusionary_mansionFence", always, fire, 0.5, 0xe5ffff, 0.1, {2, 2, 0.075, 0.075}},
      {"obj_interact_fireplace", fireplace, fire, 0.25, "fireplace_color_bloom", {0.15, 0.2}, {2, 3},
       {.place = {0, 5}, .angle = 0}},
      {"obj_interact_explosives", blown, fire, 0.25, 0xaff0ff, {0.15, 0.2}, {2, 3}, {.angle = 0}},
      {"obj_illusionary_candle", intact, fire, 0.1, own_bloom, {0.15, 0.2}, {2, 1}, {.place = bulb, .angle = 0}},
      {"obj_illusionary_torchBigF", intact, fire, 0.25, own_bloom, {0.15, 0.2}, {2, 3}, {.place = bulb, .angle = 0}},
      {"obj_interact_torchMansionBig", intact, fire, 0.25, own_bloom, {0.15, 0.2}, {2, 3}, {.place = bulb, .angle = 0}},
      {"obj_illusionary_lampWhiteF", switched_on, lights, 0.5, own_bloom, 0.15, {2, 3}, {.place = bulb}},
      {"obj_interact_graveyardLight", intact, lights, 0.5, own_bloom, 0.25, {2, 3}, {.place = bulb}},
      {"obj_interact_crystalBlue", intact, lights, 0.25, own_bloom, 0.25, {2, 3}, {.place = bulb}},
      {"obj_interact_crystalBlue", broken, lights, 0.25, own_bloom, {0.2, 0.25}, {2, 3}, {.place = bulb}},
      // Other props.
      {"obj_illusionary_devilbox", always, items, 0.1, devilbox_color, 0.25, {2, 1},
       {.place = {0, 2}, .height = 0.4, .keeps_shape = true}},
      {"obj_illusionary_scarypicture", scary, lights, 0.1, color::red, 0.25, {2, 1},
       {.place = {0, 2}, .height = 0.4, .keeps_shape = true}},
      {"obj_cycler_pentaHell", always, lights, 0.35, "col", 0.25, {2, 3}, {.place = {0, -25}}},
      // Monsters' eyes.
      {"obj_monster_horror", eye, lights, 0.1, color::red, 0.25, {2, 1},
       {.place = {"eye_position_x", "eye_position_y"}, .height = 0.4}},
      {"obj_monster_lost", attacking, lights, 0.1, color::red, 0.25, {2, 1},
       {.place = {"eye_position_x", "eye_position_y"}, .height = 0.4}},
      {"obj_monster_lantern", right_eye, lights, 0.1, color::white, 0.25, {2, 1},
       {.place = {"eyeRX", "eyeRY"}, .height = 0.4}},
      {"obj_monster_lantern", left_eye, lights, 0.1, color::white, 0.25, {2, 1},
       {.place = {"eyeLX", "eyeLY"}, .height = 0.4}},
      {"obj_monster_lantern", both_eyes, lights, 0.1, color::white, 0.25, {2, 1},
       {.place = {-1, -6}, .measured_from = Place(0, -6), .height = 0.4}},
      {"obj_monster_nightmarish", right_eye, lights, 0.1, color::red, 0.25, {},
       {.place = {"eyeRX", "eyeRY"}, .height = 0.4}},
      {"obj_monster_nightmarish", left_eye, lights, 0.1, color::red, 0.25, {},
       {.place = {"eyeLX", "eyeLY"}, .height = 0.4}},
      {"obj_monster_nightmarish", both_eyes, lights, 0.1, color::red, 0.25, {},
       {.place = {-1, -6}, .measured_from = Place(0, -6), .height = 0.4}},
      // Shots.
      {"obj_fireball", always, fire, 0.25, "col", {0.15, 0.25}, {2, 3}, {.angle = 0}},
      {"obj_plasmaball", always, projectiles, 0.25, "col", {0.15, 0.25}, {2, 1}, {.angle = 0}},
      {"obj_shaft", always, projectiles, 0.5, "col", {0.1, 0.25}, {2, 3}, {.angle = 0}},
      {"obj_shaft", always, projectiles, 0.25, "col", {0.1, 0.25}, {}, {.angle = 90}},
      {"obj_teleball", always, projectiles, 0.25, dark_red, {0.15, 0.25}, {2, 3}, {.angle = 0}},
      {"obj_wraithPike", always, projectiles, 0.15, cyan, 0.2, {1, 1}, {.angle = 0}},
      {"obj_NightmarishPike", always, projectiles, 0.15, dark_red, 0.2, {}, {.angle = 0}},
      {"obj_NightmarishHook", always, projectiles, 0.15, color::red, {0.1, 0.25}, {}, {.angle = 0}},
      {"obj_NightmarishHook", always, projectiles, 0.25, color::red, {0.1, 0.25}, {}, {.angle = 90}},
      {"obj_part_scorch", always, fire, 0.15, color::white, {0.15, 0.2}, {{0.25, 0.5}, {0.5, 1}, 0.2},
       {.measured_from = Place(0, -2), .angle = 0, .most_growth = 0.5}},
  };
  return table;
}

void draw_glow(const Glow& glow, const Instance& instance, const RoomLayer& layer, const Middle& middle, Style style) {
  const Bearing& bearing = glow.bearing;
  const double distance = middle.distance(bearing.measured_from.value_or(bearing.place).of(instance));
  const Color tint = glow.tint.of(instance);
  const Streak& streak = glow.streak;
  if (const double width = streak.width.of(instance); style == Style::cinematic && width > 0) {
    const Amount alpha = streak.alpha.value_or(glow.alpha);
    draw_streak(layer, streak.place.value_or(bearing.place).of(instance), width, streak.height.of(instance), 0, tint,
                streak_alpha(distance, alpha.of(instance), streak.least, alpha.most()));
  }

  const bool tall = bearing.height > 0 && !(bearing.keeps_shape && style == Style::cinematic);
  const double grown = growth(distance, bearing.most_growth);
  const double angle =
      bearing.angle == to_the_middle ? direction_to(instance.x, instance.y, middle.x, middle.y) : bearing.angle;
  const draw::Corner at = bearing.place.of(instance);
  layer.sprite(glow.sprite, 0, at.x, at.y,
               {.xscale = glow.size + grown, .yscale = (tall ? bearing.height : glow.size) + grown, .angle = angle,
                .tint = tint, .alpha = glow.alpha.of(instance)});
}

// ---- What the table can't tell ----

void draw_flashlight(const RoomLayer& layer, const Middle& middle, Style style) {
  if (!global::flashlight || !player_alive()) return;
  const double alpha = global::flashlight_flick > 0 ? chance::real(0.1) : 0.1;
  for (const PlayerObject& player : all<PlayerObject>()) {
    if (player.sprite == faces_back) continue;
    const double ahead = player.sprite == faces_right ? 4 : player.sprite == faces_left ? -5 : 2;
    const draw::Corner at{player.x + ahead, player.y + 3};
    const double distance = middle.distance(at);
    if (style == Style::cinematic)
      draw_streak(layer, at, 2, 2, 0, color::white, streak_alpha(distance, 0.25, alpha / 1.25, alpha));
    const double size = 0.5 + growth(distance, 0.75);
    layer.sprite(items, 0, at.x, at.y,
                 {.xscale = size, .yscale = size, .angle = direction_to(player.x, player.y, middle.x, middle.y),
                  .alpha = alpha});
  }
}

void draw_lamps(const RoomLayer& layer, const Middle& middle, Style style) {
  for (const DevLampsObject& lamp : all<DevLampsObject>()) {
    if (lamp.glare.empty() || !shines::lamp(lamp) || !near_view(lamp)) continue;
    const Sprite sprite = Sprite::named(lamp.glare);
    const double distance = middle.distance({lamp.x, lamp.y});
    const double alpha = sprite == fire ? chance::real(0.15, 0.2) : 0.25;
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
    const int bulbs = static_cast<int>(tree.lt);
    layer.sprite("spr_lightTreeB", bulbs, tree.x, tree.y, {.tint = Tint("col", bulbs).of(tree), .alpha = 0.25});
  }
}

void draw_all(const RoomLayer& layer, Style style) {
  const Middle middle;
  draw_flashlight(layer, middle, style);
  draw_lamps(layer, middle, style);
  draw_light_entities(layer, middle, style);
  for (const Glow& glow : glows())
    for_each_of_kind(glow.kind, [&](const Instance& instance) {
      if (near_view(instance) && glow.shines(instance)) draw_glow(glow, instance, layer, middle, style);
    });
  if (style == Style::cinematic) draw_fairy_lights(layer);
}

}  // namespace

void names_in_glare(const NameListener& tell) {
  for (const Glow& glow : glows()) {
    tell(glow.kind, nullptr);
    const Bearing& bearing = glow.bearing;
    const Place from = bearing.measured_from.value_or(bearing.place), streak = glow.streak.place.value_or(bearing.place);
    for (const char* field :
         {glow.tint.field(), glow.alpha.field(), glow.streak.width.field(), glow.streak.height.field(),
          glow.streak.alpha.value_or(glow.alpha).field(), bearing.place.x_field(), bearing.place.y_field(),
          from.x_field(), from.y_field(), streak.x_field(), streak.y_field()})
      if (field) tell(glow.kind, field);
  }
}

void light_set_glow(double xview, double yview) { draw_all({xview, yview}, Style::classic); }
void light_set_glow_cinema(double xview, double yview) { draw_all({xview, yview}, Style::cinematic); }

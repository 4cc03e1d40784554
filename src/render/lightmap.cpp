#include "render/lightmap.h"

#include <algorithm>
#include <vector>

#include "core/preferences.h"
#include "entities/world/light_entity.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "player/cursor_object.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "player/rune_items.h"
#include "render/light_custom_object.h"
#include "render/light_rotating_object.h"
#include "render/light_sources.h"
#include "render/spotlight01_object.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "world/levelflow/scripted_sequence_object.h"
#include "world/props/cycler_christmastree_big_object.h"
#include "world/props/interact_fireplace_object.h"
#include "world/props/interact_plita_object.h"

namespace {

constexpr Color candle_light = 0xc8f0ff, vision_blue = 0xd24b4b;

void point_light(const RoomLayer& layer, double x, double y, double size, Color tint, double alpha) {
  layer.sprite("spr_light_point", 0, x, y, {.xscale = size, .yscale = size, .tint = tint, .alpha = alpha});
}

// ---- What shines in shapes of its own ----

void custom_light(const Instance& instance, const RoomLayer& layer) {
  const auto& light = static_cast<const LightCustomObject&>(instance);
  layer.sprite(light.lightCustom_sprite, 0, light.x, light.y,
               {.xscale = light.lightCustom_sizeX, .yscale = light.lightCustom_sizeY,
                .angle = light.lightCustom_angle, .tint = light.lightCustom_color, .alpha = light.lightCustom_alpha});
}

void sweeping_beam(const Instance& instance, const RoomLayer& layer) {
  const auto& light = static_cast<const LightRotatingObject&>(instance);
  layer.sprite("spr_lightRotating", 0, light.x, light.y, {.angle = light.image_angle, .tint = light.light_color});
}

void own_picture(const Instance& instance, const RoomLayer& layer) {
  const auto& light = static_cast<const Spotlight01Object&>(instance);
  layer.sprite(light.sprite_index, light.image_index, light.x, light.y,
               {.xscale = light.image_xscale, .yscale = light.image_yscale, .angle = light.image_angle,
                .tint = light.light_color, .alpha = light.image_alpha});
}

void onto_the_hearth(const Instance& instance, const RoomLayer& layer) {
  const auto& fireplace = static_cast<const InteractFireplaceObject&>(instance);
  layer.sprite("spr_light_lantern", 0, fireplace.x, fireplace.y - 24,
               {.xscale = 0.5, .yscale = 0.6, .angle = -90, .tint = fireplace.fireplace_color_light,
                .alpha = chance::real(0.8, 1)});
}

void lantern_beam(const Instance& lantern, const RoomLayer& layer) {
  layer.sprite("spr_light_lantern", 0, lantern.x, lantern.y,
               {.xscale = 0.24, .yscale = 0.24, .angle = lantern.direction});
}

// One of four burners, or the explosion that ends all cooking.
void stove(const Instance& instance, const RoomLayer& layer) {
  const auto& stove = static_cast<const InteractPlitaObject&>(instance);
  const int state = stove.plita_state;
  const auto frame = static_cast<std::size_t>(std::max(stove.image_index, 0.0));
  if (state == 12) {
    constexpr struct {
      double size, alpha;
    } blast[] = {{0.5, 0.75}, {0.5, 0.75}, {0.625, 1}, {0.625, 1}, {0.75, 1}, {0.625, 1}, {0.5, 0.75}, {0.375, 0.5},
                 {0.25, 0.25}};
    if (frame < std::size(blast)) point_light(layer, stove.x, stove.y, blast[frame].size, color::white, blast[frame].alpha);
    return;
  }
  constexpr struct {
    int state;
    double right, down;
  } burners[] = {{4, -4, -13}, {6, 4, -13}, {8, -4, -9}, {10, 4, -9}};
  if (!stove.plita_activated) return;
  for (const auto& burner : burners)
    if (burner.state == state)
      layer.sprite("spr_light_point", 0, stove.x + burner.right, stove.y + burner.down,
                   {.xscale = 0.0375, .yscale = 0.025, .alpha = 0.5});
}

void fairy_lights(const Instance& instance, const RoomLayer& layer) {
  const auto& tree = static_cast<const CyclerChristmastreeBigObject&>(instance);
  const int bulbs = static_cast<int>(tree.lt);
  const Color tint = Tint("col", bulbs).of(tree);
  point_light(layer, tree.x + 3, tree.y - 75, 0.1875, tint, 0.075);
  point_light(layer, tree.x, tree.y, 0.375, tint, 0.25);
  layer.sprite("spr_lightTree", bulbs, tree.x, tree.y, {.alpha = 0.85});
}

// Monsters' eyes are the only lights that don't reach into the view from outside.
bool eye_in_view(const Instance& monster) { return near_view(monster) && shines::eye(monster); }
bool attacking_in_view(const Instance& monster) { return near_view(monster) && shines::attacking(monster); }
bool right_eye_in_view(const Instance& monster) {
  return near_view(monster) && (shines::right_eye(monster) || shines::both_eyes(monster));
}
bool left_eye_in_view(const Instance& monster) {
  return near_view(monster) && (shines::left_eye(monster) || shines::both_eyes(monster));
}

// Weapons on the floor flash three times while their picture turns once.
bool flashes_at(double frame) {
  const int shown = static_cast<int>(frame);
  return (shown >= 0 && shown <= 2) || (shown >= 5 && shown <= 7) || (shown >= 14 && shown <= 17);
}
bool flashes(const Instance& item) { return flashes_at(static_cast<const ItemObject&>(item).image_indexx); }
bool thunders(const Instance& item) { return flashes_at(static_cast<const ItemQuadObject&>(item).thunder_index); }

// ---- The table ----

struct PointLight {
  Amount size;
  Tint tint;
  Amount alpha = 1;
  Place place = {};
};

struct Source {
  const char* kind;  // with the kinds below it
  Condition shines;
  std::vector<PointLight> lights;
  void (*shape)(const Instance&, const RoomLayer&) = nullptr;
};

const std::vector<Source>& sources() {
  using namespace shines;
  constexpr auto own_light = &PropLight::color_light;
  constexpr Place bulb = Place::bulb();
  static const std::vector<Source> table = {
      // Placed lights.
      {"obj_light_small", lamp, {{0.225, "light_color"}}},
      {"obj_light_tiny", lamp, {{0.05, "light_color"}}},
      {"obj_light_big", lamp, {{0.375, "light_color"}}},
      {"obj_light_huge", lamp, {{0.75, "light_color"}}},
      {"obj_light_custom", lamp, {}, custom_light},
      {"obj_light_rotating", always, {}, sweeping_beam},
      {"obj_spotlight01", always, {}, own_picture},
      {"obj_light_flare_small", always, {{0.25, candle_light, {0.8, 1}}}},
      {"obj_light_flare_big", always, {{0.4375, candle_light, {0.8, 1}}}},
      // Shots and blasts.
      {"obj_part_explo_piece", always, {{0.25, color::white, {0.5, 1}}}},
      {"obj_fireball", always, {{0.1875, "col", {0.8, 1}}}},
      {"obj_plasmaball", always, {{0.125, "col"}}},
      {"obj_wraithPike", always, {{0.0875, color::aqua, 0.5}}},
      {"obj_shaft", always, {{0.1875, "col", {0.5, 1}}, {0.7578125, "col"}}},
      {"obj_teleball", always, {{0.125, color::maroon}}},
      {"obj_part_scorch", always, {{{0.02, 0.2}, color::white, {0.1, 1}}}},
      {"obj_firework", always, {{2.5, color::white, {"firework_alpha", 0.25}, {0, 48}},
                                {1.25, "firework_color", {"firework_alpha", 0.25}, {0, 48}}}},
      {"obj_thunder", always, {{3.75, {"col", 3}}}},
      // Pickups.
      {"obj_item_plant", always, {{0.125, color::olive}}},
      {"obj_item_wrench", always, {{0.125, color::maroon, 0.75}}},
      {"obj_item_knife", always, {{0.1, color::aqua, 0.75}}},
      {"obj_item_needles", always, {{0.1, color::aqua, 0.75}}},
      {"obj_item_map", always, {{0.125, color::olive}}},
      {"obj_item_megahealth", always, {{0.1875, color::teal, {0.5, 0.8}}, {0.25, color::white, {0.3, 0.6}}}},
      {"obj_item_vision", always, {{0.125, color::white, 0.88}, {0.3125, vision_blue, "visionAlpha"}}},
      {"obj_item_protection", always, {{0.2, color::orange, {0.7, 0.8}}}},
      {"obj_item_nuke", always, {{0.2, color::orange, {0.7, 0.8}}}},
      {"obj_item_bandage", always, {{0.125, color::white, 0.35}}},
      {"obj_item_medkit", always, {{0.125, color::white, 0.35}}},
      {"obj_item_fireball", flashes, {{0.375, color::yellow}}},
      {"obj_item_fireball", always, {{0.25, color::orange, {0.8, 1}}}},
      {"obj_item_plasma", flashes, {{0.375, color::lime}}},
      {"obj_item_plasma", always, {{0.25, color::lime, {0.8, 1}}}},
      {"obj_item_shaft", flashes, {{0.375, color::aqua}}},
      {"obj_item_shaft", always, {{0.25, color::white, {0.8, 1}}}},
      {"obj_item_quad", thunders, {{0.375, color::aqua, 0.4}, {0.375, color::white, 0.6}}},
      {"obj_item_quad", always, {{0.25, color::blue, {0.8, 1}}}},
      {"obj_item_teleport", always, {{0.1875, color::maroon, {0.8, 1}}}},
      {"obj_item_sorcery", always, {{0.1875, color::aqua, {0.4, 0.6}}}},
      {"obj_item_personal", always, {{0.25, color::aqua, {0.8, 1}}}},
      {"obj_key", always, {{0.1875, "key_color"}}},
      // Ways and signs.
      {"obj_sigil", always, {{0.125, color::red}}},
      {"obj_portalIn", always, {{0.3125, color::red, {0.65, 1}}}},
      {"obj_portalOut", always, {{0.3125, color::white, {0.65, 1}}}},
      {"ent_door", locked, {{0.1875, "e_temp_key"}}},
      {"obj_personal_ball", always, {{0.25, color::aqua, {0.8, 1}}}},
      {"obj_event_gift", always, {{0.225, color::white, 0.5}}},
      // Flames and bulbs of props.
      {"obj_illusionary_candle", intact, {{0.1875, own_light, {0.8, 1}, bulb}, {0.35, own_light, {0.3, 0.5}, bulb}}},
      {"obj_illusionary_torchBigF", intact, {{0.325, own_light, {0.8, 1}, bulb}}},
      {"obj_interact_torchMansionBig", intact, {{0.375, own_light, {0.8, 1}, bulb}}},
      {"obj_illusionary_lampWhiteF", switched_on, {{0.35, own_light, 0.85, bulb}}},
      {"obj_illusionary_lampWhiteF", breaking, {{0.225, own_light, {0.5, 1}, bulb}}},
      {"obj_interact_graveyardLight", intact, {{0.0625, own_light, 0.25, bulb}, {0.225, own_light}}},
      {"obj_interact_graveyardLight", breaking, {{0.225, own_light, {0.5, 1}, bulb}}},
      {"obj_interact_crystalBlue", intact, {{0.375, own_light, {0.8, 0.9}}}},
      {"obj_interact_crystalBlue", broken, {{0.5, own_light, {0.8, 1}}}},
      // Other props.
      {"obj_illusionary_scarypicture", scary, {{0.1, color::red, {0.8, 1}, {3, 3}}, {0.1, color::red, {0.8, 1}, {-1, 3}}}},
      {"obj_illusionary_devilbox", always, {{0.125, devilbox_color}}},
      {"obj_illusionary_mansionFence", always, {{0.3125, 0xe5ffff, {0.8, 0.85}}}},
      {"obj_interact_plita", always, {}, stove},
      {"obj_interact_fireplace", fireplace, {{0.1, "fireplace_color_light", {0.3, 0.5}}}, onto_the_hearth},
      {"obj_interact_explosives", blown, {{0.1, 0x0fd2fa, {0.3, 0.5}}}},
      {"obj_interact_fridge", open, {{0.25, color::white}}},
      {"obj_cycler_pentaHell", always, {{0.5, "col", {0.8, 1}, {0, -16}}}},
      {"obj_cycler_christmastree_big", always, {}, fairy_lights},
      // Monsters.
      {"obj_monster_horror", eye_in_view, {{0.025, color::red, 1, {"eye_position_x", "eye_position_y"}}}},
      {"obj_monster_lost", attacking_in_view, {{0.025, color::red, 1, {"eye_position_x", "eye_position_y"}}}},
      {"obj_monster_lantern", always, {}, lantern_beam},
      {"obj_monster_lantern", right_eye_in_view, {{0.0375, color::white, 1, {"eyeRX", "eyeRY"}}}},
      {"obj_monster_lantern", left_eye_in_view, {{0.0375, color::white, 1, {"eyeLX", "eyeLY"}}}},
      {"obj_monster_nightmarish", always, {{1, color::maroon, {0.65, 0.7}}}},
      {"obj_monster_nightmarish", right_eye_in_view, {{0.0375, color::red, 1, {"eyeRX", "eyeRY"}}}},
      {"obj_monster_nightmarish", left_eye_in_view, {{0.0375, color::red, 1, {"eyeLX", "eyeLY"}}}},
      {"obj_monster_phantom", always, {{0.15, 0xa37969, {0.8, 1}}}},
  };
  return table;
}

// ---- What the player carries ----

double flashlight_alpha() { return global::flashlight_flick > 0 ? chance::real(1) : 1; }

// A scene of the crystal cave takes the flashlight away.
bool crystal_blackout() {
  if (room::current() != Room("rm_level_crystal") || global::gamemode_arcade) return false;
  ScriptedSequenceObject* director = first<ScriptedSequenceObject>();
  if (!director) return false;
  const double stage = (*director)[crystal_scene::stage].number();
  return stage >= crystal_scene::blackout_begins && stage < crystal_scene::blackout_ends;
}

draw::Corner tremble() {
  if (!player_alive() || !hands_tremble()) return {0, 0};
  return {double(chance::whole(-2, 2)), double(chance::whole(-2, 2))};
}

void light_of_the_player(const PlayerObject& player, const RoomLayer& layer, bool flashlight, draw::Corner shake) {
  if (flashlight && global::config_flashlight) {
    double angle = player.direction;
    const CursorObject* cursor = first<CursorObject>();
    if (player.is_flashlight_free && cursor)
      angle = direction_to(player.x, player.y, cursor->x + shake.x, cursor->y + shake.y);
    layer.sprite("spr_light_flashlight", 1, player.x, player.y,
                 {.xscale = 0.75, .yscale = 0.75, .angle = angle, .alpha = flashlight_alpha()});
  }
  if (global::rune_vision) {
    point_light(layer, player.x, player.y, 3.75, vision_blue, player.vision_alpha_a);
    point_light(layer, player.x, player.y, 3.75, color::white, player.vision_alpha_b);
  }
  if (player.horn_light_on && player_alive())
    point_light(layer, player.horn_y, player.horn_x, 0.0375, player.horn_color, chance::real(0.8, 1));
  if (player.player_sigil_buff > 0 && player.player_sigil_buff_visible) {
    const double buff = std::min<double>(player.player_sigil_buff, 1);
    point_light(layer, player.x, player.y + player.player_sigil_buff_y_offset, 0.125 * 0.75 * buff, color::red, buff);
  }
}

void light_at_the_cursor(const CursorObject& cursor, const RoomLayer& layer, draw::Corner shake) {
  const double alpha = flashlight_alpha();
  point_light(layer, cursor.x + shake.x, cursor.y + shake.y, 0.375, color::white, alpha);
  if (const PlayerObject* player = first<PlayerObject>())
    point_light(layer, player->x, player->y, 0.1875, color::white, alpha / 4);
}

}  // namespace

void names_in_lightmap(const NameListener& tell) {
  for (const Source& source : sources()) {
    tell(source.kind, nullptr);
    for (const PointLight& light : source.lights)
      for (const char* field : {light.size.field(), light.tint.field(), light.alpha.field(), light.place.x_field(),
                                light.place.y_field()})
        if (field) tell(source.kind, field);
  }
}

void light_set_lightmap(double xview, double yview) {
  const RoomLayer layer{xview, yview};
  const bool flashlight = global::flashlight && !crystal_blackout();
  const draw::Corner shake = tremble();
  for (const PlayerObject& player : all<PlayerObject>()) light_of_the_player(player, layer, flashlight, shake);
  if (flashlight && !global::config_flashlight)
    for (const CursorObject& cursor : all<CursorObject>()) light_at_the_cursor(cursor, layer, shake);
  for (LightEntity& light : all<LightEntity>()) light.draw_light(light.x - xview, light.y - yview);

  for (const Source& source : sources())
    for_each_of_kind(source.kind, [&](const Instance& instance) {
      if (!source.shines(instance)) return;
      for (const PointLight& light : source.lights) {
        const draw::Corner at = light.place.of(instance);
        point_light(layer, at.x, at.y, light.size.of(instance), light.tint.of(instance), light.alpha.of(instance));
      }
      if (source.shape) source.shape(instance, layer);
    });
}

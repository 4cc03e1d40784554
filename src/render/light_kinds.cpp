#include "render/light_kinds.h"

#include "player/rune_items.h"
#include "render/light_shapes.h"

namespace {

constexpr Color cyan = color::aqua, dark_red = color::maroon, candle_light = 0xc8f0ff, ember = 0x0fd2fa;
constexpr Sprite items = "spr_glow_items", lamps = "spr_glow_lights", projectiles = "spr_glow_projectiles",
                 fire = "spr_glow_fire";

// Weapons on the floor flash three times while their picture turns once.
bool flashes_at(double frame) {
  const int shown = whole_of(frame);
  return (shown >= 0 && shown <= 2) || (shown >= 5 && shown <= 7) || (shown >= 14 && shown <= 17);
}
bool flashes(const Instance& item) { return flashes_at(static_cast<const ItemObject&>(item).image_indexx); }
bool thunders(const Instance& item) { return flashes_at(static_cast<const ItemQuadObject&>(item).thunder_index); }

std::vector<LightKind> all_kinds() {
  using namespace shines;
  constexpr auto own_light = &PropLight::color_light, own_bloom = &PropLight::color_bloom;
  constexpr Place bulb = Place::bulb(), above{0, -8}, one_eye{"eye_position_x", "eye_position_y"},
                  right{"eyeRX", "eyeRY"}, left{"eyeLX", "eyeLY"}, brow{-1, -6};
  return {
      // Placed lights; their glare is a setting of each.
      {"obj_light_small", lamp, "light_color", {{0.225}}},
      {"obj_light_tiny", lamp, "light_color", {{0.05}}},
      {"obj_light_big", lamp, "light_color", {{0.375}}},
      {"obj_light_huge", lamp, "light_color", {{0.75}}},
      {.kind = "obj_light_custom", .shines = lamp, .tint = color::white, .shape = custom_light},
      {.kind = "obj_light_rotating", .shines = always, .tint = color::white, .shape = sweeping_beam},
      {.kind = "obj_spotlight01", .shines = always, .tint = color::white, .shape = own_picture},
      {"obj_light_flare_small", always, candle_light, {{0.25, {0.8, 1}}},
       {{fire, 0.15, {0.15, 0.2}, {2, 2}, {.place = Place(0, -2), .angle = 0}, ember}}},
      {"obj_light_flare_big", always, candle_light, {{0.4375, {0.8, 1}}},
       {{fire, 0.25, {0.15, 0.2}, {.width = 2, .height = 3, .place = Place()},
         {.place = Place(0, -2), .measured_from = Place(), .angle = 0}, ember}}},
      // Shots and blasts.
      {"obj_part_explo_piece", always, color::white, {{0.25, {0.5, 1}}}},
      {"obj_fireball", always, "col", {{0.1875, {0.8, 1}}}, {{fire, 0.25, {0.15, 0.25}, {2, 3}, {.angle = 0}}}},
      {"obj_plasmaball", always, "col", {{0.125}}, {{projectiles, 0.25, {0.15, 0.25}, {2, 1}, {.angle = 0}}}},
      {"obj_wraithPike", always, cyan, {{0.0875, 0.5}}, {{projectiles, 0.15, 0.2, {1, 1}, {.angle = 0}}}},
      {"obj_NightmarishPike", always, dark_red, {}, {{projectiles, 0.15, 0.2, {}, {.angle = 0}}}},
      {"obj_NightmarishHook", always, color::red, {},
       {{projectiles, 0.15, {0.1, 0.25}, {}, {.angle = 0}}, {projectiles, 0.25, {0.1, 0.25}, {}, {.angle = 90}}}},
      {"obj_shaft", always, "col", {{0.1875, {0.5, 1}}, {0.7578125}},
       {{projectiles, 0.5, {0.1, 0.25}, {2, 3}, {.angle = 0}}, {projectiles, 0.25, {0.1, 0.25}, {}, {.angle = 90}}}},
      {"obj_teleball", always, dark_red, {{0.125}}, {{projectiles, 0.25, {0.15, 0.25}, {2, 3}, {.angle = 0}}}},
      {"obj_part_scorch", always, color::white, {{{0.02, 0.2}, {0.1, 1}}},
       {{fire, 0.15, {0.15, 0.2}, {{0.25, 0.5}, {0.5, 1}, 0.2},
         {.measured_from = Place(0, -2), .angle = 0, .most_growth = 0.5}}}},
      {"obj_firework", always, color::white,
       {{2.5, {"firework_alpha", 0.25}}, {1.25, {"firework_alpha", 0.25}, "firework_color"}}, {}, {0, 48}},
      {"obj_thunder", always, {"col", 3}, {{3.75}}},
      // Pickups.
      {"obj_item_plant", always, color::olive, {{0.125}}},
      {"obj_item_wrench", always, dark_red, {{0.125, 0.75}}},
      {"obj_item_knife", always, cyan, {{0.1, 0.75}}},
      {"obj_item_needles", always, cyan, {{0.1, 0.75}}},
      {"obj_item_map", always, color::olive, {{0.125}}},
      {"obj_item_megahealth", always, cyan, {{0.1875, {0.5, 0.8}, color::teal}, {0.25, {0.3, 0.6}, color::white}},
       {{items, 0.25, {0.15, 0.25}, {2, 2}}}},
      {"obj_item_vision", always, color::white, {{0.125, 0.88}, {0.3125, "visionAlpha", vision_blue}},
       {{items, 0.25, {0.15, 0.25}, {2, 2}, {}, 0xd2c8aa}}},
      {"obj_item_protection", always, color::orange, {{0.2, {0.7, 0.8}}}, {{items, 0.25, {0.15, 0.25}, {2, 2}}}},
      {"obj_item_nuke", always, color::orange, {{0.2, {0.7, 0.8}}}},
      {"obj_item_bandage", always, color::white, {{0.125, 0.35}}},
      {"obj_item_medkit", always, color::white, {{0.125, 0.35}}},
      {"obj_item_fireball", flashes, color::yellow, {{0.375}}},
      {"obj_item_fireball", always, color::orange, {{0.25, {0.8, 1}}}},
      {"obj_item_plasma", flashes, color::lime, {{0.375}}},
      {"obj_item_plasma", always, color::lime, {{0.25, {0.8, 1}}}},
      {"obj_item_shaft", flashes, cyan, {{0.375}}},
      {"obj_item_shaft", always, color::white, {{0.25, {0.8, 1}}}},
      {"obj_item_quad", thunders, cyan, {{0.375, 0.4}, {0.375, 0.6, color::white}}},
      {"obj_item_quad", always, color::blue, {{0.25, {0.8, 1}}}, {{items, 0.25, {0.15, 0.25}, {2, 2}}}},
      {"obj_item_teleport", always, dark_red, {{0.1875, {0.8, 1}}}},
      {"obj_item_sorcery", always, cyan, {{0.1875, {0.4, 0.6}}}},
      {"obj_item_personal", always, cyan, {{0.25, {0.8, 1}}}, {{items, 0.25, 0.25, {2, 2}}}},
      {"obj_key", always, "key_color", {{0.1875}}, {{items, 0.5, 0.25, {2, 2}}}},
      // Ways and signs.
      {"obj_sigil", always, color::red, {{0.125}}, {{items, 0.5, 0.25, {2, 3}}}},
      {"obj_portalIn", always, color::red, {{0.3125, {0.65, 1}}},
       {{fire, 0.25, {0.1, 0.15}, {.width = 2, .height = 2, .place = above},
         {.measured_from = above, .angle = 0, .most_growth = 0.5}}}},
      {"obj_portalOut", always, color::white, {{0.3125, {0.65, 1}}},
       {{items, 0.5, {0.1, 0.25}, {.width = 2, .height = 2, .place = above},
         {.measured_from = above, .most_growth = 0.5}, color::silver}}},
      {"ent_door", locked, "e_temp_key", {{0.1875}}, {{items, 0.5, 0.25, {2, 3}}}},
      {"obj_personal_ball", always, cyan, {{0.25, {0.8, 1}}}, {{projectiles, 0.25, {0.1, 0.2}, {2, 1}, {.angle = 0}}}},
      {"obj_event_gift", always, color::white, {{0.225, 0.5}}},
      {"obj_red_star", always, color::red, {}, {{items, 0.5, 0.25, {2, 3}}}},
      // Flames and bulbs of props.
      {"obj_illusionary_candle", intact, own_light, {{0.1875, {0.8, 1}}, {0.35, {0.3, 0.5}}},
       {{fire, 0.1, {0.15, 0.2}, {2, 1}, {.angle = 0}, own_bloom}}, bulb},
      {"obj_illusionary_torchBigF", intact, own_light, {{0.325, {0.8, 1}}},
       {{fire, 0.25, {0.15, 0.2}, {2, 3}, {.angle = 0}, own_bloom}}, bulb},
      {"obj_interact_torchMansionBig", intact, own_light, {{0.375, {0.8, 1}}},
       {{fire, 0.25, {0.15, 0.2}, {2, 3}, {.angle = 0}, own_bloom}}, bulb},
      {"obj_illusionary_lampWhiteF", switched_on, own_light, {{0.35, 0.85}},
       {{lamps, 0.5, 0.15, {2, 3}, {}, own_bloom}}, bulb},
      {"obj_illusionary_lampWhiteF", breaking, own_light, {{0.225, {0.5, 1}}}, {}, bulb},
      {"obj_interact_graveyardLight", intact, own_light, {{0.0625, 0.25}, {.size = 0.225, .place = Place()}},
       {{lamps, 0.5, 0.25, {2, 3}, {}, own_bloom}}, bulb},
      {"obj_interact_graveyardLight", breaking, own_light, {{0.225, {0.5, 1}}}, {}, bulb},
      {"obj_interact_crystalBlue", intact, own_light, {{0.375, {0.8, 0.9}}},
       {{lamps, 0.25, 0.25, {2, 3}, {.place = bulb}, own_bloom}}},
      {"obj_interact_crystalBlue", broken, own_light, {{0.5, {0.8, 1}}},
       {{lamps, 0.25, {0.2, 0.25}, {2, 3}, {.place = bulb}, own_bloom}}},
      // Other props.
      {"obj_illusionary_scarypicture", scary, color::red,
       {{.size = 0.1, .alpha = {0.8, 1}, .place = Place(3, 3)}, {.size = 0.1, .alpha = {0.8, 1}, .place = Place(-1, 3)}},
       {{lamps, 0.1, 0.25, {2, 1}, {.place = Place(0, 2), .height = 0.4, .keeps_shape = true}}}},
      {"obj_illusionary_devilbox", always, devilbox_color, {{0.125}},
       {{items, 0.1, 0.25, {2, 1}, {.place = Place(0, 2), .height = 0.4, .keeps_shape = true}}}},
      {"obj_illusionary_mansionFence", always, 0xe5ffff, {{0.3125, {0.8, 0.85}}},
       {{fire, 0.5, 0.1, {2, 2, 0.075, 0.075}}}},
      {.kind = "obj_interact_plita", .shines = always, .tint = color::white, .shape = stove},
      {"obj_interact_fireplace", fireplace, "fireplace_color_light", {{0.1, {0.3, 0.5}}},
       {{fire, 0.25, {0.15, 0.2}, {2, 3}, {.place = Place(0, 5), .angle = 0}, "fireplace_color_bloom"}}, {}, onto_the_hearth},
      {"obj_interact_explosives", blown, ember, {{0.1, {0.3, 0.5}}},
       {{fire, 0.25, {0.15, 0.2}, {2, 3}, {.angle = 0}, 0xaff0ff}}},
      {"obj_interact_fridge", open, color::white, {{0.25}}},
      {"obj_cycler_pentaHell", always, "col", {{0.5, {0.8, 1}}}, {{lamps, 0.35, 0.25, {2, 3}, {.place = Place(0, -25)}}},
       {0, -16}},
      {.kind = "obj_cycler_christmastree_big", .shines = always, .tint = color::white, .shape = fairy_lights},
      // Monsters and their eyes.
      {"obj_monster_horror", eye, color::red, {{0.025}}, {{lamps, 0.1, 0.25, {2, 1}, {.height = 0.4}}}, one_eye},
      {"obj_monster_lost", attacking, color::red, {{0.025}}, {{lamps, 0.1, 0.25, {2, 1}, {.height = 0.4}}}, one_eye},
      {.kind = "obj_monster_lantern", .shines = always, .tint = color::white, .shape = lantern_beam},
      {"obj_monster_lantern", right_eye, color::white, {{0.0375}}, {{lamps, 0.1, 0.25, {2, 1}, {.height = 0.4}}}, right},
      {"obj_monster_lantern", left_eye, color::white, {{0.0375}}, {{lamps, 0.1, 0.25, {2, 1}, {.height = 0.4}}}, left},
      {"obj_monster_lantern", both_eyes, color::white, {{0.0375, 1, {}, right}, {0.0375, 1, {}, left}},
       {{lamps, 0.1, 0.25, {2, 1}, {.measured_from = Place(0, -6), .height = 0.4}}}, brow},
      {"obj_monster_nightmarish", always, dark_red, {{1, {0.65, 0.7}}}},
      {"obj_monster_nightmarish", right_eye, color::red, {{0.0375}}, {{lamps, 0.1, 0.25, {}, {.height = 0.4}}}, right},
      {"obj_monster_nightmarish", left_eye, color::red, {{0.0375}}, {{lamps, 0.1, 0.25, {}, {.height = 0.4}}}, left},
      {"obj_monster_nightmarish", both_eyes, color::red, {{0.0375, 1, {}, right}, {0.0375, 1, {}, left}},
       {{lamps, 0.1, 0.25, {}, {.measured_from = Place(0, -6), .height = 0.4}}}, brow},
      {"obj_monster_phantom", always, 0xa37969, {{0.15, {0.8, 1}}}},
  };
}

}  // namespace

const std::vector<LightKind>& light_kinds() {
  static const std::vector<LightKind> table = all_kinds();
  return table;
}

void names_in_light_kinds(const NameListener& tell) {
  for (const LightKind& light : light_kinds()) {
    tell(light.kind, nullptr);
    const auto check = [&](std::initializer_list<const char*> fields) {
      for (const char* field : fields)
        if (field) tell(light.kind, field);
    };
    const auto check_place = [&](const std::optional<Place>& place) {
      if (place) check({place->x_field(), place->y_field()});
    };
    check({light.tint.field()});
    check_place(light.place);
    for (const Pool& pool : light.pools) {
      check({pool.size.field(), pool.alpha.field(), pool.tint ? pool.tint->field() : nullptr});
      check_place(pool.place);
    }
    for (const Glow& glow : light.glows) {
      const Streak& streak = glow.streak;
      check({glow.alpha.field(), glow.tint ? glow.tint->field() : nullptr, streak.width.field(), streak.height.field(),
             streak.alpha ? streak.alpha->field() : nullptr});
      for (const std::optional<Place>& place : {glow.bearing.place, glow.bearing.measured_from, streak.place})
        check_place(place);
    }
  }
}

#include "render/shadows.h"

#include <algorithm>
#include <cmath>
#include <vector>

#include "core/game_centre.h"
#include "core/preferences.h"
#include "enemies/abel_dance_object.h"
#include "enemies/corpse_object.h"
#include "enemies/enemy_object.h"
#include "enemies/monster_lantern_object.h"
#include "enemies/npc_object.h"
#include "entities/world/light_entity.h"
#include "level/globals_level.h"
#include "newcore/character/character_body.h"
#include "newcore/character/character_object.h"
#include "newcore/render/blood_splatter_object.h"
#include "player/globals_player.h"
#include "player/pickable_object.h"
#include "player/player_object.h"
#include "render/light_sources.h"
#include "runtime/collision.h"
#include "runtime/numbers.h"
#include "runtime/sprites.h"
#include "world/props/cycler_object.h"
#include "world/props/event_gift_object.h"
#include "world/props/interact_plita_object.h"
#include "world/walls/walls.h"

namespace {

constexpr double reach = 120;  // of a light's shadows

enum class Form {
  skewed,  // the picture lies on the floor, its lower edge at the feet
  flat,    // the silhouette, a little aside: for what lies on the floor or stands close to it
  slices,  // the same for a pickup that is drawn as a stack of slices
};

struct Caster {
  const Instance* self;
  Form form;
  Sprite sprite;
  double frame = 0;
  double lift = 0;                   // of a skewed shadow's foot
  double raised = 0;                 // a flat one, altogether
  const Surface* picture = nullptr;  // in place of the sprite: the player is put together from parts
  bool shades_itself = false;        // from a light that it is itself
};

struct Light {
  draw::Corner at;
  const Instance* self;
  double distance;  // to the caster
};

// ---- One shadow; without a light it leans up and to the left ----

void draw_skewed(const Caster& caster, const RoomLayer& layer, const Light* light) {
  const double x = caster.self->x - layer.left, y = caster.self->y - layer.top;
  const bool surface = caster.picture != nullptr;
  const double width = surface ? caster.picture->width() : sprites::width(caster.sprite);
  const double height = surface ? caster.picture->height() : sprites::height(caster.sprite);
  const double left = x - (surface ? width / 2 : sprites::origin_x(caster.sprite));
  const double right = left + width - (surface && !light ? 0 : 1);  // the player's keeps all its columns
  const double foot = y + height - (surface ? height / 2 : sprites::origin_y(caster.sprite)) - 1 - caster.lift;
  double lean = 8, rise = 16, alpha = 1;
  if (light) {
    lean = clamped(light->at.x - caster.self->x, -width, width);
    rise = clamped(light->at.y - caster.self->y, -height, height);
    alpha = std::min((reach - light->distance) / (surface ? reach : 100), 1.0);
  }
  const draw::Corner corners[] = {{left - lean, foot - rise}, {right - lean, foot - rise}, {right, foot}, {left, foot}};
  if (!surface) return draw::sprite_on_corners(caster.sprite, caster.frame, corners, alpha);
  const auto vertex = [&](int corner, double u, double v) {
    return draw::Vertex{.x = corners[corner].x, .y = corners[corner].y, .alpha = alpha, .u = u, .v = v};
  };
  draw::primitive(draw::Primitive::triangle_strip, {vertex(0, 0, 0), vertex(1, 1, 0), vertex(3, 0, 1), vertex(2, 1, 1)},
                  *caster.picture);
}

void draw_flat(const Caster& caster, const RoomLayer& layer, const Light* light) {
  const Instance& self = *caster.self;
  double x = self.x - 2, y = self.y - 2, alpha = 1;
  if (light) {
    if (light->distance == 0) return;
    x = self.x + (self.x - light->at.x) / light->distance * 5;
    y = self.y + (self.y - light->at.y) / light->distance * 5;
    alpha = std::min((reach - light->distance) / 100, 1.0);
  }
  if (caster.form == Form::slices)
    static_cast<const PickableObject&>(self).vox_draw_silhouette(x - layer.left, y - layer.top, alpha);
  else
    layer.sprite(caster.sprite, caster.frame, x, y - caster.raised,
                 {.xscale = self.image_xscale, .yscale = self.image_yscale, .angle = self.image_angle,
                  .tint = color::black, .alpha = alpha});
}

void draw_shadow(const Caster& caster, const RoomLayer& layer, const Light* light = nullptr) {
  if (caster.form == Form::skewed)
    draw_skewed(caster, layer, light);
  else
    draw_flat(caster, layer, light);
}

// ---- Who throws shadows ----

class Casters {
 public:
  explicit Casters(bool dynamic) : dynamic_(dynamic) {
    add_player();
    add_characters<EnemyObject>();
    add_characters<CorpseObject>();
    add_characters<NPCObject>();
    add_characters<AbelDanceObject>();
    add_characters<MonsterLanternObject>();
    for (const PickableObject& item : all<PickableObject>()) {
      if (item.vox_enabled())
        casters_.push_back({.self = &item, .form = Form::slices, .shades_itself = true});
      else
        add_thing(item, item.shadow_bottom, lift(0, 4), true);
    }
    for (const EventGiftObject& gift : all<EventGiftObject>())
      add_thing(gift, gift.shadow_bottom, lift(0, gift.shadow_yoffset), false);
    for (const CyclerObject& prop : all<CyclerObject>()) {
      if (!prop.shadow_enable) continue;
      add_thing(prop, prop.shadow_bottom, prop.shadow_yoffset, false);
      casters_.back().raised = prop.flat_shadow_raised;
    }
    for (const EntityObject& entity : all<EntityObject>()) add_entity(entity);
  }

  auto begin() const { return casters_.begin(); }
  auto end() const { return casters_.end(); }

 private:
  double lift(double fixed, double by_lights) const { return dynamic_ ? by_lights : fixed; }

  void add_player() {
    for (const PlayerObject& player : all<PlayerObject>()) {
      if (global::player_teleport || player.telefraged) continue;
      const double feet = lift(0, 1);
      if (player.seat)
        casters_.push_back({&player, Form::skewed, "spr_PlayerSeat", double(player.sprite), feet});
      else if (player.shadow_surface.exists())
        casters_.push_back({.self = &player, .form = Form::skewed, .lift = feet, .picture = &player.shadow_surface});
    }
  }

  template <class Character>
  void add_characters() {
    constexpr bool lantern = std::is_same_v<Character, MonsterLanternObject>;
    for (const Character& one : all<Character>())
      casters_.push_back({.self = &one, .form = Form::skewed, .sprite = one.shadow_sprite, .frame = one.shadow_frame,
                          .lift = lift(0, 3), .shades_itself = !lantern});
  }

  template <class Thing>
  void add_thing(const Thing& thing, bool upright, double lift, bool shades_itself) {
    casters_.push_back({.self = &thing, .form = upright ? Form::skewed : Form::flat, .sprite = thing.shadow_sprite,
                        .frame = thing.shadow_frame, .lift = lift, .shades_itself = shades_itself});
  }

  void add_entity(const EntityObject& entity) {
    const ThrownShadow shadow = entity.thrown_shadow();
    if (!shadow.sprite) return;
    casters_.push_back({.self = &entity, .form = !dynamic_ || shadow.from_feet ? Form::skewed : Form::flat,
                        .sprite = shadow.sprite, .frame = shadow.frame, .lift = shadow.lift, .shades_itself = true});
  }

  bool dynamic_;
  std::vector<Caster> casters_;
};

// ---- What throws them ----

bool flashlight_in_hand(const Instance&) {
  return (global::flashlight && global::config_flashlight) || global::rune_vision;
}
bool flashlight_at_cursor(const Instance&) { return global::flashlight && !global::config_flashlight; }
bool map_light(const Instance& light) {
  return static_cast<const LightEntity&>(light).e_term_draw && collision::gap(light, *game_centre()) < 320;
}
bool exploded(const Instance& stove) {
  return static_cast<const InteractPlitaObject&>(stove).plita_state == 12 &&
         stove.image_index == std::floor(stove.image_index);
}

struct ShadowLight {
  const char* kind;  // with the kinds below it
  Condition shines;
  Place place = {};
};

// Lanterns and placed lamps stand here twice: their shadows are denser.
const std::vector<ShadowLight>& shadow_lights() {
  using namespace shines;
  constexpr Place bulb = Place::bulb();
  static const std::vector<ShadowLight> table = {
      {"obj_Player", flashlight_in_hand},
      {"obj_Cursor", flashlight_at_cursor},
      {"obj_monster_lantern", always},
      {"obj_monster_lantern", always},
      {"ent_light", map_light},
      {"obj_part_explo_piece", always},
      {"obj_fireball", always},
      {"obj_plasmaball", always},
      {"obj_shaft", always},
      {"obj_sigil", always},
      {"obj_portalIn", always},
      {"obj_portalOut", always},
      {"obj_key_steel", always},
      {"obj_key_brass", always},
      {"obj_key_copper", always},
      {"obj_dev_lamps", lamp},
      {"obj_dev_lamps", lamp},
      {"obj_light_flare_small", always},
      {"obj_light_flare_big", always},
      {"obj_illusionary_candle", intact, bulb},
      {"obj_illusionary_torchBigF", intact, bulb},
      {"obj_interact_torchMansionBig", intact, bulb},
      {"obj_interact_plita", exploded},
      {"obj_interact_fireplace", fireplace},
      {"obj_interact_fridge", open},
      {"obj_interact_crystalBlue", always},
      {"obj_cycler_pentaHell", always},
      {"obj_light_rotating", always},
      {"obj_spotlight01", always},
      {"obj_cycler_christmastree_big", always},
      {"obj_illusionary_lampWhiteF", switched_on, bulb},
      {"obj_illusionary_lampWhiteF", breaking, bulb},
      {"obj_interact_graveyardLight", intact, bulb},
      {"obj_interact_graveyardLight", breaking, bulb},
      {"obj_teleball", always},
      {"obj_monster_phantom", always},
      {"obj_firework", always},
      {"obj_thunder", always},
      {"obj_personal_ball", always},
      {"obj_wraithPike", always},
      {"obj_event_gift", always},
  };
  return table;
}

void shadow_dynamic(Light light, const Casters& casters, const RoomLayer& layer) {
  for (const Caster& caster : casters) {
    if (caster.self == light.self && !caster.shades_itself) continue;
    light.distance = distance_between(caster.self->x, caster.self->y, light.at.x, light.at.y);
    if (light.distance >= reach) continue;
    if (collision::line<SolidwallObject>(caster.self->x, caster.self->y, light.at.x, light.at.y)) continue;
    draw_shadow(caster, layer, &light);
  }
}

}  // namespace

void names_in_shadows(const NameListener& tell) {
  for (const ShadowLight& light : shadow_lights()) tell(light.kind, nullptr);
}

void shadow_fullstatic(double ox, double oy) {
  const RoomLayer layer{ox, oy};
  for (const BloodSplatterObject& drop : all<BloodSplatterObject>()) drop.drop_shadow(layer.left, layer.top);
  for (const Caster& caster : Casters(false)) draw_shadow(caster, layer);
}

void shadow_fulldynamic(double ox, double oy) {
  const RoomLayer layer{ox, oy};
  const Casters casters(true);
  for (const ShadowLight& kind : shadow_lights())
    for_each_of_kind(kind.kind, [&](const Instance& light) {
      if (kind.shines(light)) shadow_dynamic({kind.place.of(light), &light, 0}, casters, layer);
    });
}

void shadow_fullbasic() {
  for (const BloodSplatterObject& drop : all<BloodSplatterObject>()) drop.drop_shadow();
  for (CharacterObject& character : all<CharacterObject>())
    if (const CharacterBody* body = character.body()) body->sprite_manager.drop_basic_shadow();
  const auto draw_spot = [](const Instance& one) { draw::sprite("spr_shadow", 0, one.x, one.y + 4); };
  for (const PlayerObject& player : all<PlayerObject>())
    if (!player.telefraged) draw_spot(player);
  for (const char* kind : {"obj_enemy", "obj_corpse", "obj_NPC", "obj_monster_lantern", "obj_interact_cursedClaudia"})
    for_each_of_kind(kind, draw_spot);
}

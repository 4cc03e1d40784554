#include "render/light_sources.h"

#include "enemies/enemy_base_object.h"
#include "entities/world/door_entity.h"
#include "level/globals_level.h"
#include "player/facing.h"
#include "player/player_object.h"
#include "render/dev_lamps_object.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "world/props/illusionary_devilbox_object.h"
#include "world/props/illusionary_lamp_white_f_object.h"
#include "world/props/interact_explosives_object.h"
#include "world/props/interact_fireplace_object.h"

namespace {

int facing(const Instance& monster) { return static_cast<const EnemyBaseObject&>(monster).sprite; }

}  // namespace

double Amount::of(const Instance& instance) const {
  if (field_) return instance.get(field_).number() * low_;
  return low_ < high_ ? chance::real(low_, high_) : low_;
}

Color Tint::of(const Instance& instance) const {
  if (rule_) return rule_(instance);
  if (own_) {
    const PropLight* light = PropLight::of(instance);
    return light ? light->*own_ : color::black;
  }
  if (!field_) return fixed_;
  const Value value = instance.get(field_);
  if (element_ < 0) return value.whole();
  const List* colors = value.as_list();
  return colors && element_ < int(colors->size()) ? (*colors)[std::size_t(element_)].whole() : color::black;
}

draw::Corner Place::of(const Instance& instance) const {
  if (x_field_) return {instance.get(x_field_).number(), instance.get(y_field_).number()};
  const PropLight* light = at_bulb_ ? PropLight::of(instance) : nullptr;
  return light ? draw::Corner{light->x, light->y} : draw::Corner{instance.x + right_, instance.y + down_};
}

bool near_view(const Instance& instance) {
  constexpr double beyond = 64;
  const double right = instance.x - view::x, down = instance.y - view::y;
  return right >= -beyond && right <= view::width + beyond && down >= -beyond && down <= view::height + beyond;
}

Color devilbox_color(const Instance& devilbox) {
  return static_cast<const IllusionaryDevilboxObject&>(devilbox).used ? color::red : 0x5d5dff;
}

namespace shines {

bool always(const Instance&) { return true; }

bool intact(const Instance& prop) {
  const PropLight* light = PropLight::of(prop);
  return light && !light->is_destroyed;
}
bool broken(const Instance& prop) {
  const PropLight* light = PropLight::of(prop);
  return light && light->is_destroyed;
}
bool breaking(const Instance& prop) {
  const PropLight* light = PropLight::of(prop);
  return light && light->breaking();
}
bool switched_on(const Instance& lamp) {
  return intact(lamp) && static_cast<const IllusionaryLampWhiteFObject&>(lamp).enabled;
}

bool lamp(const Instance& lamp) {
  return !global::level_lantern || static_cast<const DevLampsObject&>(lamp).lantern_immunity;
}

bool locked(const Instance& door) { return static_cast<const DoorEntity&>(door).locked(); }
bool open(const Instance& fridge) { return fridge.image_index > 1; }

bool blown(const Instance& explosives) { return static_cast<const InteractExplosivesObject&>(explosives).blown; }
bool fireplace(const Instance& fireplace) {
  return static_cast<const InteractFireplaceObject&>(fireplace).fireplace_activated;
}
bool scary(const Instance& picture) { return whole_of(picture.image_index) == 4; }
bool attacking(const Instance& monster) { return static_cast<const EnemyBaseObject&>(monster).monsterAtack; }

bool eye(const Instance& horror) {
  const PlayerObject* player = first<PlayerObject>();
  if (attacking(horror) && player && horror.x < player->x) return true;
  return facing(horror) != faces_back && facing(horror) != faces_left;
}

bool right_eye(const Instance& monster) { return facing(monster) == faces_right; }
bool left_eye(const Instance& monster) { return facing(monster) == faces_left; }
bool both_eyes(const Instance& monster) { return facing(monster) == faces_front; }

}  // namespace shines

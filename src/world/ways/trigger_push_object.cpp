#include "world/ways/trigger_push_object.h"

#include <algorithm>

#include "core/game_time.h"
#include "enemies/gib_object.h"
#include "enemies/monster_phantom_object.h"
#include "enemies/npc_object.h"
#include "player/player_object.h"
#include "runtime/collision.h"
#include "world/walls/walls.h"
#include "world/ways/delta_movement_fix.h"

// A frame's way, in pixels.
struct TriggerPushObject::Way {
  double across = 0, down = 0;

  bool leads_somewhere() const { return across != 0 || down != 0; }
  void move(Instance& mover) const {
    mover.x += across;
    mover.y += down;
  }
};

TriggerPushObject::Way TriggerPushObject::way() const {
  const double step = world_units() * push_speed;
  switch (push_direction) {
    case 0: return {step, 0};
    case 1: return {0, step};
    case 2: return {-step, 0};
    case 3: return {0, -step};
    default: return {};
  }
}

// Whoever walks has a body, which is pushed against walls.
void TriggerPushObject::carry_body(Instance& body) const {
  constexpr double half = 6;
  const Way step = way();
  const Box ahead{body.x - half + std::min(step.across, 0.0), body.y - half + std::min(step.down, 0.0),
                  body.x + half + std::max(step.across, 0.0), body.y + half + std::max(step.down, 0.0)};
  if (!step.leads_somewhere() || collision::rectangle<SolidstructureObject>(ahead, collision::Shape::box, &body)) return;
  step.move(body);
  delta_movement_fix(body);
}

// And whoever stands wants to stay where the belt has brought them.
template <class Walker>
void TriggerPushObject::carry_walker(Walker& walker) const {
  carry_body(walker);
  if (walker.spd != 0) return;
  const Way step = way();
  if (step.across != 0) walker.xx = walker.x;
  if (step.down != 0) walker.yy = walker.y;
}

// What lies about stops a bit before a wall.
void TriggerPushObject::carry_thing(Instance& thing) const {
  constexpr double distance = 8;
  const Way step = way();
  const auto ahead = [](double step) { return step > 0 ? step + distance : step < 0 ? step - distance : 0; };
  if (!step.leads_somewhere() ||
      collision::point<SolidstructureObject>(thing.x + ahead(step.across), thing.y + ahead(step.down),
                                             collision::Shape::box, &thing))
    return;
  step.move(thing);
  if (!thing.is<LegacyProjectileObject>() || thing.is<GibObject>()) delta_movement_fix(thing);
}

void TriggerPushObject::touch_player(Instance& player) {
  if (lets_player_act()) carry_walker(static_cast<PlayerObject&>(player));
}
void TriggerPushObject::touch_monster(Instance& monster) {
  if (e_allowmonsters && !monster.is<MonsterPhantomObject>()) carry_walker(static_cast<EnemyBaseObject&>(monster));
}
void TriggerPushObject::touch_person(Instance& person) {
  if (e_allownpc) carry_walker(static_cast<EnemyBaseObject&>(person));
}
void TriggerPushObject::touch_snowman(Instance& snowman) {
  if (e_allowmonsters) carry_body(snowman);
}
void TriggerPushObject::touch_gib(Instance& gib) {
  if (e_allowmisc) carry_thing(gib);
}
void TriggerPushObject::touch_corpse(Instance& corpse) {
  if (e_allowmisc) carry_thing(corpse);
}
void TriggerPushObject::touch_item(Instance& item) {
  if (e_allowitems) carry_thing(item);
}
void TriggerPushObject::touch_key(Instance& key) {
  if (e_allowitems) carry_thing(key);
}
void TriggerPushObject::touch_projectile(Instance& projectile) {
  if (e_allowprojectiles && !projectile.is<GibObject>()) carry_thing(projectile);
}

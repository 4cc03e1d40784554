#include <algorithm>
#include <vector>

#include "console/globals_cheats.h"
#include "core/game_centre.h"
#include "core/globals_camera.h"
#include "core/globals_game.h"
#include "core/preferences.h"
#include "core/screens.h"
#include "core/which_core.h"
#include "enemies/enemy_object.h"
#include "enemies/gas_object.h"
#include "enemies/mass_object.h"
#include "enemies/monster_lantern_object.h"
#include "enemies/monster_snowman_object.h"
#include "enemies/monster_spawn_claudia_object.h"
#include "enemies/npc_object.h"
#include "entities/motion/forceload_area_entity.h"
#include "entities/motion/forceload_type_entity.h"
#include "level/controller_object.h"
#include "level/editor_markers.h"
#include "level/gamelogo_object.h"
#include "level/globals_level.h"
#include "level/level_start.h"
#include "level/personal_ball_object.h"
#include "level/personal_heart_object.h"
#include "newcore/render/decals.h"
#include "newcore/render/shadow_manager_object.h"
#include "player/legacy_projectile_object.h"
#include "player/player_object.h"
#include "render/camera_helpers.h"
#include "render/dev_lamps_object.h"
#include "render/light_custom_object.h"
#include "render/part_explo_piece_object.h"
#include "render/thunder_object.h"
#include "world/machines/gear_object.h"
#include "world/machines/piston_04_object.h"
#include "world/props/event_gift_object.h"
#include "world/walls/walls.h"
#include "world/ways/portal_out_object.h"

// Levels can be large because whatever is far from the view sleeps, except what would be missed.

namespace {

constexpr double around_a_thing = 48, around_gas = 160;

Box square(double x, double y, double side) { return {x - side / 2, y - side / 2, x + side / 2, y + side / 2}; }

// Also of a large body more than it covers, lest it step into a wall that sleeps.
Box surroundings(const Instance& thing, double side) {
  constexpr double steps = 12;
  const Box around = square(thing.x, thing.y, side), body = thing.box();
  return {std::min(around.left, body.left - steps), std::min(around.top, body.top - steps),
          std::max(around.right, body.right + steps), std::max(around.bottom, body.bottom + steps)};
}

void wake_around(const Instance& thing, double side = around_a_thing) { switch_on(surroundings(thing, side)); }

template <class... Types>
void wake_all() {
  (switch_on<Types>(), ...);
}

template <class T>
void wake_around_awake(double side = around_a_thing) {
  for (const T& thing : all<T>()) wake_around(thing, side);
}

// What lies round the view wakes in the end, so surroundings within it needn't be looked at: an explosion leaves
// hundreds of pieces in one place.
template <class T>
void wake_with_surroundings(const Box& round_the_view, double side = around_a_thing) {
  switch_on<T>();
  for (const T& thing : all<T>()) {
    const Box around = surroundings(thing, side);
    if (!round_the_view.contains(around.left, around.top) || !round_the_view.contains(around.right, around.bottom))
      switch_on(around);
  }
}

// Monsters that hunt or walk stay awake wherever they are; once they rest out of sight, they sleep. A scene waits for
// whomever it has sent.
std::vector<EnemyBaseObject*> busy_creatures() {
  std::vector<EnemyBaseObject*> busy;
  for (EnemyBaseObject& creature : all<EnemyBaseObject>()) {
    const bool hunts = !global::cheat_notarget && (creature.on_alert || creature.spd > 0) && creature.is<EnemyObject>();
    if (hunts || creature.wpt) busy.push_back(&creature);
  }
  return busy;
}

}  // namespace

void ControllerObject::begin_step() {
  sound::set_listener(x, y);
  debug_set_visibility(global::developer);
  const bool stands_still = global::game_freeze || global::personal_begin || is_up(Screen::help) ||
                            is_up(Screen::console) || is_up(Screen::level_end);
  if (level_init && !stands_still && !in_new_core() && !is_picture_taken()) cull();
}

void ControllerObject::cull() {
  const Instance& view_centre = *game_centre();
  const double side = camera_get_diagonal() + global::camera_h / 2;
  const Box round_the_view = square(view_centre.x, view_centre.y, side);
  const std::vector<EnemyBaseObject*> busy = busy_creatures();
  switch_off_all(this);
  for (const EnemyBaseObject* creature : busy) wake_around(*creature);
  wake_all_basis();
  wake_all<PlayerObject, GamelogoObject, PersonalHeartObject, PersonalBallObject, LightCustomObject, MassObject,
           PortalOutObject, GearObject, Piston04Object, ThunderObject, LightHugeGreenObject, NPCObject,
           ShadowManagerObject, DecalManagerObject, EventGiftObject>();
  // Each of these sees only what is awake by now.
  wake_around_awake<NPCObject>();
  wake_around_awake<MonsterLanternObject>();
  wake_with_surroundings<MonsterSpawnClaudiaObject>(round_the_view);
  wake_with_surroundings<MonsterSnowmanObject>(round_the_view);
  wake_with_surroundings<LegacyProjectileObject>(round_the_view);
  wake_with_surroundings<PartExploPieceObject>(round_the_view);
  wake_with_surroundings<GasObject>(round_the_view, around_gas);
  // In a scene one of them is to give the player's keys back.
  if (global::unload_entities && !global::sequence_enabled)
    wake_all<ForceloadAreaEntity, ForceloadTypeEntity>();
  else
    wake_all<EntityObject, DoorwallObject, CyclerwallObject, CyclerwallSolidObject>();
  for (ForceloadAreaEntity& area : all<ForceloadAreaEntity>())
    if (area.e_activated) area.wake_area();
  for (ForceloadTypeEntity& type : all<ForceloadTypeEntity>()) type.entity_dojob();

  switch_on(round_the_view);
  const PlayerObject* player = first<PlayerObject>();
  if (player && !square(view_centre.x, view_centre.y, side - 2 * 24).contains(player->x, player->y))
    wake_around(*player);
}

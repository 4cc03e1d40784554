#include <algorithm>
#include <cmath>

#include "core/program/gamecontroller_object.h"
#include "custommap/cache_instances_layer_variable_object.h"
#include "effects/legacy_particles.h"
#include "level/controller_object.h"
#include "level/level_start.h"
#include "player/combat_system_object.h"
#include "player/cursor_object.h"
#include "player/player_object.h"
#include "render/camera_helpers.h"
#include "render/dev_controller_bot_object.h"
#include "runtime/room.h"
#include "ui/pause_object.h"
#include "ui/save_menu_object.h"
#include "world/levelflow/scripted_sequence_object.h"

std::span<const ObjectType* const> level_controllers() {
  static const ObjectType* const types[] = {&ControllerObject::type(), &CombatSystemObject::type(),
                                            &CursorObject::type(),     &SaveMenuObject::type(),
                                            &PauseObject::type(),      &ScriptedSequenceObject::type()};
  return types;
}

void create_all_basis() {
  double x = std::floor(room::width() / 2), y = std::floor(room::height() / 2);
  if (const PlayerObject* player = first<PlayerObject>()) {
    x = player->x;
    y = player->y;
  }

  // Particles and controllers draw over the whole world, each over the one before.
  double depth = -15850;
  global::partsystem.set_depth(depth);
  for (const ObjectType* type : level_controllers()) create(*type, x, y, depth -= 10);
  set_camera_and_cursor_to_player();
  gamecontroller()->depth = depth -= 10;
  create<DevControllerBotObject>(0, 0, 0);
  create<CacheInstancesLayerVariableObject>(0, 0, 0);  // before anything moves to another layer
}

void wake_all_basis() {
  switch_on<GamecontrollerObject>();
  switch_on<DevControllerBotObject>();
  for (const ObjectType* type : level_controllers()) switch_on(*type);
}

bool belongs_to_basis(const Instance& thing) {
  return thing.is<GamecontrollerObject>() || thing.is<DevControllerBotObject>() ||
         std::ranges::any_of(level_controllers(), [&](const ObjectType* type) { return thing.is(*type); });
}

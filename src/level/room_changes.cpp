#include "level/room_changes.h"

#include "enemies/enemy_base_object.h"
#include "entities/entity_object.h"
#include "level/controller_object.h"
#include "player/pickable_object.h"
#include "runtime/room.h"
#include "world/ways/trigger_secret_object.h"

// All these act when the room ends. One that slept through it would take its removal for one in play: monsters would
// drop their keys, and observers would miss the end of the level.
static void wake_for_the_end() {
  switch_on<ControllerObject>();
  switch_on<EnemyBaseObject>();
  switch_on<PickableObject>();
  switch_on<TriggerSecretObject>();
  switch_on<EntityObject>();
}

void suppress_room_goto(Room room) {
  wake_for_the_end();
  room::go_to(room);
}

void suppress_room_restart() {
  wake_for_the_end();
  room::restart();
}

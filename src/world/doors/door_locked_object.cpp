#include "world/doors/door_locked_object.h"

#include "core/globals_game.h"
#include "level/controller_object.h"
#include "player/player_object.h"
#include "runtime/collision.h"
#include "runtime/sound.h"

void DoorLockedObject::step() {
  constexpr double reach = 16;
  if (const PlayerObject* player = first<PlayerObject>(); player && collision::gap(*player, *this) < reach) {
    for (ControllerObject& level : all<ControllerObject>()) level.interaction_add({x, y, interaction_type});
    if (global::interaction) sound::play("sound_doorLocked");
  }
  visible = global::developer;
}

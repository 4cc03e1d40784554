#include "world/doors/door_locked_object.h"

#include "core/globals_game.h"
#include "level/use_marker.h"
#include "player/player_object.h"
#include "runtime/collision.h"
#include "runtime/sound.h"

void DoorLockedObject::step() {
  constexpr double reach = 16;
  if (const PlayerObject* player = first<PlayerObject>(); player && collision::gap(*player, *this) < reach) {
    show_use_marker(*this, interaction_type);
    if (global::interaction) sound::play("sound_doorLocked");
  }
  visible = global::developer;
}

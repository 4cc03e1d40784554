#include "world/doors/door_locked_object.h"

#include "core/globals_game.h"
#include "runtime/sound.h"
#include "world/props/use_check.h"

void DoorLockedObject::step() {
  constexpr double reach = 16;
  if (used_through_walls(*this, reach, interaction_type)) sound::play("sound_doorLocked");
  visible = global::developer;
}

#pragma once

#include "core/cursor_name.h"
#include "runtime/instances.h"

// The beating heart of the personal hell. It heals with every memory that it catches, and what it has gathered becomes
// the player's sanity.
class PersonalHeartObject : public Instance {
  OBJECT(PersonalHeartObject, "obj_personal_heart", Instance)
  CURSOR_NAME(32)
  VARIABLE(double, heart_health, 0)

  PersonalHeartObject() { image_speed = 0.125; }
  void created() override;
  void set_sprite();

  COLLISION("obj_personal_ball", catch_memory);
};

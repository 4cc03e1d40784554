#pragma once

#include "runtime/instances.h"

// A place for a shard of the player's personality in the personal hell.
class PersonalPersonalSpawnerObject : public Instance {
  OBJECT(PersonalPersonalSpawnerObject, "obj_personal_personal_spawner", Instance)
  PersonalPersonalSpawnerObject() { visible = false; }
};

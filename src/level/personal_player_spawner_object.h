#pragma once

#include "runtime/instances.h"

// A place where the player may wake up in the personal hell.
class PersonalPlayerSpawnerObject : public Instance {
  OBJECT(PersonalPlayerSpawnerObject, "obj_personal_player_spawner", Instance)
  PersonalPlayerSpawnerObject() { visible = false; }
};

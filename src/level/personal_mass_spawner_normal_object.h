#pragma once

#include "runtime/instances.h"

// A place for darkness in the personal hell.
class PersonalMassSpawnerNormalObject : public Instance {
  OBJECT(PersonalMassSpawnerNormalObject, "obj_personal_mass_spawner_normal", Instance)
  PersonalMassSpawnerNormalObject() { visible = false; }
};

#pragma once

#include "runtime/instances.h"

// A place for darkness in the personal hell of a maniac.
class PersonalMassSpawnerManiacObject : public Instance {
  OBJECT(PersonalMassSpawnerManiacObject, "obj_personal_mass_spawner_maniac", Instance)
  PersonalMassSpawnerManiacObject() { visible = false; }
};

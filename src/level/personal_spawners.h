#pragma once

#include "core/kinds.h"

// Places in the personal hell: where the player may wake up, for a shard of their personality, and for darkness.
KIND(PersonalPlayerSpawnerObject, "obj_personal_player_spawner", Instance, visible = false)
KIND(PersonalPersonalSpawnerObject, "obj_personal_personal_spawner", Instance, visible = false)
KIND(PersonalMassSpawnerNormalObject, "obj_personal_mass_spawner_normal", Instance, visible = false)
KIND(PersonalMassSpawnerManiacObject, "obj_personal_mass_spawner_maniac", Instance, visible = false)  // of a maniac

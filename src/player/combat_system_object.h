#pragma once

#include "level/one_of_a_kind.h"
#include "runtime/instances.h"

// The player's weapons, spells and teleport.
class CombatSystemObject : public Instance {
  OBJECT(CombatSystemObject, "obj_combat_system", Instance)
  VARIABLE(bool, is_charging, false)

  void start_attack() {}
  void finish_attack() {}
  void abort_attack() {}
  void start_teleportation() {}
  void finish_teleportation() {}
  void abort_teleportation() {}
  void start_sorcery() {}
  void next_weapon() {}
  void previous_weapon() {}
  void select_melee() {}
  void select_fireball() {}
  void select_plasma() {}
  void select_shaft() {}
  void change_weapon_modifier() {}
  void change_teleport_modifier() {}
  void enable_auto_targeting() {}
  void disable_auto_targeting() {}
  void next_aiming_target() {}
  void previous_aiming_target() {}

  void created() override { leaves_as_second(*this); }
};

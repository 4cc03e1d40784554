#pragma once

#include "level/one_of_a_kind.h"
#include "runtime/instances.h"

// The player's weapons, spells and teleport: what every key, button and touch of the fight ends up in. It follows the
// player and lives as long as the level. What the player owns outlives it: globals_inventory.h.
class CombatSystemObject : public Instance {
  OBJECT(CombatSystemObject, "obj_combat_system", Instance)
  VARIABLE_NOT_SAVED(bool, is_charging, false)     // the attack is held
  VARIABLE_NOT_SAVED(bool, charge_played, false)   // and sounds
  VARIABLE_NOT_SAVED(double, fireball_damage, 1)   // charges, up to 100
  VARIABLE_NOT_SAVED(double, melee_charge, 0)
  VARIABLE_NOT_SAVED(double, plasma_counter, 0)    // also what is left of a stream
  VARIABLE_NOT_SAVED(bool, plasma_progress, false)  // the stream runs
  VARIABLE_NOT_SAVED(double, plasma_timer, 3)
  VARIABLE_NOT_SAVED(int, aimcolor, 0xffffff)

  // The charge of Void Out, and how its two holes look.
  VARIABLE_NOT_SAVED(bool, teleport_progress, false)
  VARIABLE_NOT_SAVED(double, teleport_timer, 0)
  VARIABLE_NOT_SAVED(double, teleport_image_angle, 0)
  VARIABLE_NOT_SAVED(double, teleport_alpha, 0)
  VARIABLE_NOT_SAVED(double, teleport_size_a, 0.35)  // at the target
  VARIABLE_NOT_SAVED(double, teleport_size_b, 0.65)  // at the player

  // An input was pressed and released.
  void start_attack() {}
  void finish_attack() {}
  void start_teleportation() {}
  void abort_teleportation() {}  // released, or whatever else ends a charge of Void Out

  void abort_attack() {}
  void start_sorcery() {}

  // The slot in hand. Choosing the one that is in hand changes its modifier. Every choice ends a charge.
  void select_melee() {}
  void select_fireball() {}
  void select_plasma() {}
  void select_shaft() {}
  void next_weapon() {}
  void previous_weapon() {}
  void change_weapon_modifier() {}
  void change_teleport_modifier() {}

  bool auto_targeting() const { return false; }
  void enable_auto_targeting() {}
  void disable_auto_targeting() {}
  void next_aiming_target() {}
  void previous_aiming_target() {}

  void created() override { leaves_as_second(*this); }

  void manual_burst() {}  // of everything that flies
};

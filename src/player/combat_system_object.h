#pragma once

#include "core/held_input.h"
#include "player/auto_targeting_system.h"
#include "runtime/color.h"
#include "runtime/instances.h"

class PlayerObject;

// The player's weapons, spells and teleport: what every key, button and touch of the fight ends up in. It follows the
// player and lives as long as the level. What the player owns outlives it: globals_inventory.h.
class CombatSystemObject : public Instance {
  OBJECT(CombatSystemObject, "obj_combat_system", Instance)
  VARIABLE(bool, is_charging, false)     // the attack is held
  VARIABLE(bool, charge_played, false)   // and sounds
  VARIABLE(double, fireball_damage, 1)   // charges, up to 100
  VARIABLE(double, melee_charge, 0)
  VARIABLE(double, plasma_counter, 0)    // also what is left of a stream
  VARIABLE(bool, plasma_progress, false)  // the stream runs
  VARIABLE(double, plasma_timer, 3)  // until the next bolt
  VARIABLE(int, aimcolor, 0xffffff)

  // The charge of Void Out, and how its two holes look.
  VARIABLE(bool, teleport_progress, false)
  VARIABLE(double, teleport_timer, 0)
  VARIABLE(double, teleport_image_angle, 0)
  VARIABLE(double, teleport_alpha, 0)
  VARIABLE(double, teleport_size_a, 0.35)  // at the target
  VARIABLE(double, teleport_size_b, 0.65)  // at the player

  AutoTargetingSystem auto_aiming;

  CombatSystemObject();

  void created() override;
  void begin_step() override;
  void step() override;
  void draw() override;

  // An input was pressed and released.
  void start_attack();
  void finish_attack();
  void start_teleportation();
  void abort_teleportation();  // released, or whatever else ends a charge of Void Out

  void abort_attack();
  void abort_charges();  // of both
  void start_sorcery();

  // The slot in hand. Choosing the one that is in hand changes its modifier. Every choice ends a charge.
  void select_melee() { select(0); }
  void select_fireball() { select(1); }
  void select_plasma() { select(2); }
  void select_shaft() { select(3); }
  void next_weapon() { switch_weapon(1); }
  void previous_weapon() { switch_weapon(-1); }
  void change_weapon_modifier();
  void change_teleport_modifier();

  bool auto_targeting() const { return auto_aiming.enabled(); }
  void enable_auto_targeting();
  void disable_auto_targeting() { auto_aiming.disable_auto_targeting(); }
  void next_aiming_target() { auto_aiming.select_next_target(); }
  void previous_aiming_target() { auto_aiming.select_previous_target(); }

  void manual_burst();  // of everything that flies

 private:
  void read_keys();
  void abort_when_forced();
  void sound_charge(PlayerObject& player);
  void charge_void_out(PlayerObject& player);

  void select(int slot);
  void switch_weapon(int step);
  void leave_missing_slot();

  // Where shots go.
  Instance* aim() const;
  double towards_aim(double from_x, double from_y) const;
  void take_aim();

  template <class Blow>
  void strike(PlayerObject& player, double damage);
  template <class Shot>
  Shot& shoot(PlayerObject& player, double damage, double spread = 0);
  void launch_fireball(PlayerObject& player);
  void launch_bolt(PlayerObject& player);

  // They move on with every drawn frame.
  void grow_charge();
  void run_stream(PlayerObject& player);
  void draw_marker(Sprite marker, double frame, Color tint);

  void throw_teleball(PlayerObject& player);
  void blink(PlayerObject& player, double to_x, double to_y);

  HeldInput aim_key_, attack_key_, teleport_key_;
  InstanceRef target_;  // of auto-aim; none: shots go to the cursor
  bool sequence_check_ = false;  // this scripted scene has already ended the charge
};

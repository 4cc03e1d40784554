#pragma once

#include "runtime/instance.h"

// The meters recover by themselves, faster on easier difficulties; faster still for who comes back from the hell.
class Recovery {
  OBJECT_PART(Recovery)
  VARIABLE(double, restore_sanity_timer, 0)
  VARIABLE(double, restore_toxins_timer, 0)
  VARIABLE(double, restore_health_timer, 0)
  VARIABLE(bool, playerRaiseScream, false)  // back from the hell, the player had the chance to say so
  VARIABLE(double, personalreturn_timer, 0)

  void run(bool player_alive);
  void end_invulnerability();
  void finish();  // at once: the level is left

 private:
  void recover(bool player_alive);
  void recover_from_hell(bool player_alive);
};

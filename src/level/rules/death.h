#pragma once

#include "runtime/instance.h"

// How the player dies: bleeding, by a meter that is empty, by the lantern; or goes to the personal hell.
class Death {
  OBJECT_PART(Death)
  VARIABLE(bool, deathIsPlayed, false)
  VARIABLE(double, timerToDeath, 100)
  VARIABLE(double, deathAlpha, 1)
  VARIABLE(double, bloodscreen_scaleA, 0)
  VARIABLE(double, bloodscreen_scaleB, 0)
  VARIABLE(double, lanternAlpha, 0)
  VARIABLE(bool, soundLanternPlayed, false)
  VARIABLE(int, death_screen_color, 11842815)
  VARIABLE(int, hell_preparation, 0)
  VARIABLE(bool, personal_enter, false)  // the level is left for the personal hell

  void run(bool player_alive);
  void take_back();  // the player is revived

 private:
  void bleed_over_the_screen();
  void die();
  void play_death();
  void go_to_personal_hell();
  void die_by_the_lantern();
};

#pragma once

#include "core/timer.h"
#include "runtime/instances.h"
#include "runtime/sound.h"

// What follows a death: an animation, then a choice between the last saved game and the main menu.
class DeathScreenObject : public Instance {
  OBJECT(DeathScreenObject, "obj_death_screen", Instance)
  VARIABLE(double, screenTimer, 0)  // of the animation, in its own frames
  VARIABLE(bool, deathAnimationIsPlaying, false)
  VARIABLE(int, deathMenu, 0)  // the highlighted row

  void skip();  // the animation
  void switch_menu_option(int direction);
  void execute_menu_option();
};

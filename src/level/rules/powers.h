#pragma once

#include "runtime/instance.h"
#include "runtime/sound.h"

// What runes and sorcery lend the player for a while. Each counts whole seconds, and the units of the current one.
class Powers {
  OBJECT_PART(Powers)
  VARIABLE(double, sorceryTimer, 0)
  VARIABLE(double, sorcerySeconds, 0)
  VARIABLE(double, sorceryAlpha, 0)
  VARIABLE(double, quadTimer, 0)
  VARIABLE(double, quadSeconds, 0)
  VARIABLE(double, protectionTimer, 0)
  VARIABLE(double, protectionSeconds, 0)
  VARIABLE(double, visionTimer, 0)
  VARIABLE(double, visionSeconds, 0)
  VARIABLE(double, nukeTimer, 0)
  VARIABLE(double, nukeSeconds, 0)
  VARIABLE(double, nuke_L, -64)  // heights of the two glows at the sides of the screen
  VARIABLE(double, nuke_R, 304)
  VARIABLE(double, nuke_fx_timer, 0)
  VARIABLE(bool, nuke_fx_pos, false)

  void begin();
  void run();
  void end();

  void sorceryStart();
  void sorceryAbort();

 private:
  void run_sorcery();
  void run_runes();
  void sweep_nuke_glows();

  PlayingSound sorcery_music_;
  bool protects_ = false;  // also if a map or script ends it
};

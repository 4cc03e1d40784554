#pragma once

#include "runtime/sound.h"

class Instance;

// A loop that is heard where its owner is. It begins anywhere in the sound, so that several don't go in step. It falls
// silent while the owner sleeps, and is back with it.
class AmbientLoop {
 public:
  void play(Instance& owner, Emitter emitter, Sound sound, double priority = 8);  // in every step
  void stop();
  PlayingSound playing() const { return playing_; }  // none before the first step and after a stop

 private:
  PlayingSound playing_;
};

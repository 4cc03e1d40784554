#pragma once

#include <memory>
#include <string>
#include <vector>

#include "runtime/reference.h"
#include "runtime/sound.h"

// Loops that end with their owners, and emitters that end with the room.
class AudioController {
 public:
  void progress();
  void clear();
  void add_ambient_instance(Instance& owner, PlayingSound sound);
  void add_emitter(Emitter emitter);
};

AudioController& audio_controller();

// Silences every piece of music and forgets the level's.
void game_music_stop();

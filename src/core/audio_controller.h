#pragma once

#include <vector>

#include "runtime/reference.h"
#include "runtime/sound.h"

// Loops that end with their owners, and emitters that end with the room.
class AudioController {
 public:
  // Stops the loops of owners that are gone or switched off; those start them anew when they are back.
  void progress();
  void add_ambient_instance(Instance& owner, PlayingSound sound);
  void add_emitter(Emitter emitter);
  void clear();  // at the end of the room

 private:
  struct AmbientSound {
    InstanceRef audio_owner;
    PlayingSound audio_instance;
  };
  std::vector<AmbientSound> ambient_audio_instances_;
  std::vector<Emitter> audio_emitters_;
};

AudioController& audio_controller();
